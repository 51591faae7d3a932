namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Lets the child foam up the hair with shampoo. Each bottle tints the foam a little in its colour.</summary>
sealed class FoamHair(BarberController barber, SelectableItemsPanel bottles) : BarberStep(barber, BarberSign.Foam, lesson: 3)
{
    /// <summary>The share of the hair at which the rest foams up by itself.</summary>
    const float BubblesCreatePercent = 0.7f;

    /// <summary>The angle of the bottle. An upright one would leave the screen above the hair.</summary>
    const float Lying = -100;

    static readonly string[] colours = ["FFC9DF", "BFF2EA", "FFEFB8", "DCCFFF", "FFD6C9", "CBE8FF"];

    protected override async Task Work()
    {
        ThinBannerComponent.Instance?.IsEnabled = false;
        Guest.Moves.PlayFreezeAnimations();
        Barber.Camera.MoveByPreset(BarberScene.BesidePanel);
        var foam = Guest.AddFoam();
        var bottle = Stand("shampoo-0", new(3.3f, -1.6f), grip: new(-0.2f, 0.5f));
        bottle.Rotation = Lying;
        bottles.OnSelected += Take;
        bottles.Show();
        var hand = bottle.Require<Sponge>();
        bottles.HandOver = hand.Take;
        Guest.CloseEyesFor(hand);
        await Fill(bottle.Add(new FoamProcessModel(foam, hand, grows: true, radius: 0.85f, "sfx_apply_shampoo", BubblesCreatePercent)));
        bottles.OnSelected -= Take;
        bottles.Hide();
        Pass();
        bottle.ScaleTo(0, 0.2f).OnDone(bottle.Destroy);
        await Delay.Seconds(0.5f);
        await Barber.FinishOneIteration(BarberIteration.Foamed);

        void Take(int number)
        {
            bottle.Require<Sprite>().Picture = Picture.Load(BarberScene.Art[$"shampoo-{number}"]);
            var tint = BarberController.Visit.FoamColor = Color.Lerp(Color.White, Color.Hex(colours[number]), 0.75f);
            foreach (var bubble in foam.AllBubbles)
                if (!bubble.IsBubbleActive) bubble.Node.Require<Sprite>().Tint = tint;
            if (Lesson.Step == 4) return;
            Lesson.StopTutorial();
            Lesson.StartTutorial(4);
        }
    }
}
