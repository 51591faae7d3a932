/*
 * Turns a press on its node's Button into a sound and an event carrying the tab itself, from which
 * PanelController reads CategoryToShow.
 */
namespace Common.Characters.Fitting;

/// <summary>One tab of a <see cref="PanelController"/>.</summary>
public sealed class CategoryButton : Component
{
    public event Action<CategoryButton>? ItemClick;

    public required ItemType CategoryToShow { get; init; }

    protected override void OnCreate() => Node.Require<Button>().Clicked += Click;

    public void Click()
    {
        AudioController.PlaySound("sfx_intarface_taps");
        ItemClick?.Invoke(this);
    }
}
