/*
 * Puts the chosen hairstyle on the doll, lets the child paint it with a brush, then saves the
 * result and takes a photo. The panel's choice reaches DyeProcessModel through Dip, while the
 * brush's drags switch the doll's pose. PaintingHairsFinished must end before the iteration is
 * finished, as it waits for the photo.
 */
using Game.MiniGames.Salon.Barber.Tools;

namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Lets the child dye the new hair, which is white at first, in any colours. A photo keeps the result.</summary>
sealed class DyeHair(BarberController barber, SelectableItemsPanel dyes, PhotoCamera photos, MiniGameController game)
    : BarberStep(barber, BarberSign.Dye, lesson: 8)
{
    /// <summary>The way from a finger on the hair to the tip of the brush.</summary>
    static readonly Vector2 tip = new(-0.3f, 0.3f);

    protected override async Task Work()
    {
        // A number that is not in the catalogue gives its first hairstyle.
        var hair = Barber.Hairs.GetHairsData(BarberController.Visit.hairNewIndex);
        await HairDye.Fetch(hair.Name);
        BarberController.Visit.ClearCurlersData();
        Guest.Doll.Wear("hair", hair.Name);
        new HairDye { Density = 2 }.Show(Guest.Doll);
        await Delay.NextFrame(); // doing both in one frame would cause a hitch
        // The shadow is drawn from the hair the doll wears, so the new hair must be on before.
        Guest.Shadow.Initialization();
        Guest.FeelBrush();
        await Delay.Seconds(0.6f);

        var brush = Stand("brush", new(3.3f, -1.2f), tip);
        var wet = BarberScene.Art.Put(brush, "brush-tip", order: 61);
        var hand = brush.Require<Sponge>();
        Guest.CloseEyesFor(hand);
        hand.startDrag += Guest.Rest;
        hand.endDrag += Guest.FeelBrush; // she looks up at the colour
        dyes.HandOver = hand.Take;
        var dyeing = brush.Add(new DyeProcessModel(Guest, hand));
        // Subscribed before the panel is shown, so that no choice is missed.
        dyes.OnSelected += Dip;
        dyes.Show();
        await Fill(dyeing);
        dyes.OnSelected -= Dip;
        dyes.Hide();
        // The model sits on the brush, so it finishes before the brush is destroyed.
        dyeing.Finish();
        brush.Destroy();
        Pass();
        UI?.ShowRecipePanel(false);
        Guest.SaveChanges(hair, dyeing.Result);
        game.Pay();
        await PaintingHairsFinished();
        await Barber.FinishOneIteration(BarberIteration.Dyed);

        void Dip(int dye)
        {
            wet.Tint = HairDye.ColourOf(dye);
            dyeing.Choose(dye);
        }
    }

    async Task PaintingHairsFinished()
    {
        Guest.TakeOffCape();
        Guest.Rest();
        Guest.React("joy", ExclamationType.SO_BEAUTIFULL);
        Particles.Show(Effects.Stars, Guest.Doll.BoneToWorld("head", new(-120, -200)));
        Particles.Show(Effects.Stars, Guest.Doll.BoneToWorld("head", new(120, -200)));
        await Barber.Camera.MoveByPresetAsync(BarberScene.Face);
        var isOver = false;
        void End() => isOver = true;
        // Skipping and completing both set the flag. The handlers are added before the photo
        // starts, or an effect that ends at once would leave the wait below without end.
        photos.PhotoCollectEffect!.OnSkip += End;
        photos.PhotoCollectEffect.OnCompleted += End;
        photos.TryToDoPhoto();
        await Delay.Until(() => isOver);
        photos.PhotoCollectEffect.OnSkip -= End;
        photos.PhotoCollectEffect.OnCompleted -= End;
        Guest.Moves.PlayActiveAnimations(1);
    }
}
