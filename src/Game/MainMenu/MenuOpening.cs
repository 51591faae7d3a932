/*
 * Opens the menu on one timeline: the title grows from 0.5 to 1.1 seconds, the play button from
 * 0.8 to 1.3, and confetti flies at 1.15. Breathe starts the endless swaying only when the
 * sequence is done, so it doesn't compete with the pop-up for the button's scale.
 */
namespace Game.MainMenu;

/// <summary>The title drops in, confetti flies, and the button to play pops up and goes on breathing.</summary>
sealed class MenuOpening : Component
{
    const float TitleAt = 0.5f, ConfettiAt = 1.15f, PlayAt = 0.8f;

    public required Node Title { get; init; }
    public required Node Play { get; init; }
    public required SoundsPlayer Sounds { get; init; }

    protected override void OnCreate()
    {
        // Both must be at zero before OnStart, which only scales them up.
        Title.Scale = Play.Scale = default;
        Title.Add<AlphaGroup>();
    }

    protected override void OnStart()
    {
        new Sequence()
            .Call(TitleAt, Sounds.PlayTitleSound)
            .Insert(TitleAt, Title.ScaleTo(1, 0.6f).With(Ease.OutBack))
            .Call(PlayAt, Sounds.PlayButtonsSound)
            .Insert(PlayAt, Play.ScaleTo(1, 0.5f).With(Ease.OutBack))
            .Call(ConfettiAt, Celebrate)
            .BoundTo(Node)
            .OnDone(Breathe);
    }

    void Celebrate()
    {
        Sounds.PlayConfettiSound();
        Title.AddConfetti();
        Title.PunchScale(0.05f, 0.5f, 0);
    }

    void Breathe()
    {
        Play.ScaleTo(1.05f, 0.8f).BackAndForth();
        // Starting at -1 makes the swing even about the upright.
        Title.Rotation = -1;
        Title.TurnTo(1, 2.6f).BackAndForth();
    }
}
