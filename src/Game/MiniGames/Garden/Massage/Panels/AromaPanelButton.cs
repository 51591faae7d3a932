/*
 * Turns a click into OnSelected with the Aroma that this button was given.
 */
namespace Game.MiniGames.Garden.Massage.Panels;

sealed class AromaPanelButton : SelectableButton
{
    public event Action<Aroma>? OnSelected;

    public required Aroma AromaMaterial { get; init; }

    protected override void OnClick() => OnSelected?.Invoke(AromaMaterial);
}
