namespace Game.MiniGames.Fashion.Show.Panels;

/// <summary>A button that makes the doll take a pose.</summary>
sealed class FashionCharacterPoseButton : Component
{
    public event Action<FashionCharacterPoseData>? OnClick;

    public required FashionCharacterPoseData fashionCharacterPoseData { get; init; }
    public required Button button { get; init; }

    /// <summary>The image that shows the doll in the pose.</summary>
    public required Image Icon { get; init; }

    protected override void OnEnable() => button.Clicked += Click;

    protected override void OnDisable() => button.Clicked -= Click;

    public void Click() => OnClick?.Invoke(fashionCharacterPoseData);

    public void SetActivity(bool value) => button.Interactable = value;
}
