/*
 * Lets the child pick one hairstyle from a list of cards over a dimmed scene. Work waits for the
 * catalogue, fills each card with a picture from the photographer, and stores the chosen number in
 * the visit, where DyeHair reads it.
 */
using Game.MiniGames.Salon.Barber.Hair;

namespace Game.MiniGames.Salon.Barber.Steps;

/// <summary>Shows all hairstyles on mannequins, of which the child can take the middle one.</summary>
sealed class ChooseHair(BarberController barber, HairPhotographer photographer, Node canvas)
    : BarberStep(barber, BarberSign.Hair, lesson: 1)
{
    /// <summary>The heads' scale on the cards, which they fill up to the rim.</summary>
    const float OnCard = 1.18f;

    const float Dim = 0.35f, DimSeconds = 0.3f;

    protected override async Task Work()
    {
        // Feasts and basic styles join the list until then, so an earlier count would miss cards.
        await Delay.Until(() => Barber.Hairs.Loaded);
        UI?.ShowRecipePanel(false);
        var hairs = Barber.Hairs.All;
        var curtain = canvas.AddCurtain(Color.Hex("#2B1B5E").WithAlpha(0), "Dim");
        curtain.Node.SiblingIndex = 0; // the way out stays open
        curtain.FadeTo(Dim, DimSeconds);
        void Fill(Image card, int i) => (card.Picture, card.Node.Scale) = (photographer.Take(hairs[i].Name), new(OnCard));
        var cards = CardList.AddTo(canvas, hairs.Count, Fill, new(430, 480), name: "Hairs");
        await cards.FlyIn();
        Hints.StartCardsHint(cards);
        cards.OnCentred += Scrolled;
        var hair = hairs[await cards.Choose()];
        // Scrolled removes itself at its first call. Removing it again does nothing, but is needed
        // if the child chose without scrolling.
        cards.OnCentred -= Scrolled;
        Hints.CancelHint();
        BarberController.Visit.hairNewIndex = hair.HairIndex;
        BarberController.Visit.barberIterationIndex = BarberIteration.HairChosen;
        curtain.FadeTo(0, DimSeconds);
        await cards.Node.ScaleTo(0, DimSeconds).With(Ease.InBack);
        cards.Node.Destroy();
        curtain.Node.Destroy();
        // This disposes the pictures, so the cards that show them must go first.
        photographer.Node.Destroy();
        Pass();

        void Scrolled(int number)
        {
            cards.OnCentred -= Scrolled;
            Lesson.StopTutorial();
            Lesson.StartTutorial(2);
            Hints.StartTapHint(canvas.Find("HairsApply")!);
        }
    }
}
