namespace Common.Characters.Fitting;

/// <summary>One tab of a <see cref="PanelController"/>.</summary>
public sealed class CategoryButton : Component, IChoice
{
    public event Action<CategoryButton>? ItemClick;

    public required ItemType CategoryToShow { get; init; }

    bool IChoice.IsEnabled => Node.Require<Button>().Interactable;

    void IChoice.ForceSelect() => Click();

    protected override void OnCreate() => Node.Require<Button>().Clicked += Click;

    public void Click()
    {
        AudioController.PlaySound("sfx_intarface_taps");
        ItemClick?.Invoke(this);
    }
}
