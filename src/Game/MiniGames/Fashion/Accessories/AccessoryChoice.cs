/*
 * Starts a pulse on the middle card after two quiet seconds, and opens the scene for the kind on a
 * confirmed card. Each newly centred card restarts the wait, and a change in the bank brings the
 * card count up to date.
 */
namespace Game.MiniGames.Fashion.Accessories;

/// <summary>Lets the card in the middle pulse after a while. A tap on it opens the workshop for its kind.</summary>
sealed class AccessoryChoice : Component
{
    const float UntilPulse = 2;

    Routine? waiting;
    Tween? pulse;

    public required AccessoriesListBank Bank { get; init; }
    public required CardList Cards { get; init; }

    protected override void OnCreate()
    {
        Cards.OnCentred += _ => PulseSoon();
        Cards.OnConfirmed += index => Open(Bank.GetListContent(index).AccessoryType);
        Bank.Changed += () => Cards.Count = Bank.GetListLength();
    }

    protected override void OnStart() => PulseSoon();

    void PulseSoon()
    {
        // Both must end first: an old wait would start a pulse too early, and a running pulse
        // would go on at a card that has left the middle.
        waiting?.Stop();
        pulse?.Kill();
        waiting = Run(Pulse());
    }

    IEnumerator Pulse()
    {
        yield return Wait.Seconds(UntilPulse);
        pulse = new Pulsing { Strength = 0.05f }.Apply(Cards.MiddleCard);
    }

    static void Open(AccessoryType type)
    {
        // Ignores taps while a scene is loading, so a second tap can't change the chosen type.
        if (SceneLoaderBase.IsLoadingLevel()) return;
        PickedDish.Forget();
        SceneLoaderParams.AccessoryType = type;
        AudioController.PlaySound("accessory-kind");
        SceneLoader.SwitchToScene(type == AccessoryType.Eggs ? Scenes.EventScene : Scenes.AccessoryCreation);
    }
}
