using Game.Characters;

namespace Game.Reception.Hub;

/// <summary>Where the Play button of a cabinet appears.</summary>
public sealed record PlayButtonData(CabinetType cabinet, Node position);

/// <summary>Brings up the Play button above a doll that sits down at a cabinet.</summary>
public sealed class PlayButtonActivatorController : Component
{
    const float FirstLook = 0.5f;

    public required CabinetPlayButton playButtonController { get; init; }
    public required IReadOnlyList<PlayButtonData> playButtonData { get; init; }

    /// <param name="delay">After so many seconds the game begins by itself.</param>
    public void ShowButton(CabinetType cabinet, DollsSkinController doll, float delay) => Run(ShowSoon(cabinet, doll, delay));

    IEnumerator ShowSoon(CabinetType cabinet, DollsSkinController doll, float delay)
    {
        yield return Wait.Seconds(FirstLook);
        ScriptsController.Instance!.UIController.ShowUIElements(false);
        ScriptsController.Instance!.hitChecker.isActive = false;
        playButtonController.Init(cabinet, doll, delay);
        playButtonController.Above = playButtonData.LastOrDefault(entry => entry.cabinet == cabinet)?.position;
        playButtonController.Show();
    }
}
