namespace Game.Reception.Hub.QuickEntry;

public sealed class PersonAvatarButton
{
    readonly Button button;
    readonly AvatarVisualComponent avatarVisual;

    public PersonAvatarButton(Button button, AvatarVisualComponent avatarVisual)
    {
        (this.button, this.avatarVisual) = (button, avatarVisual);
        button.Clicked += () => OnClicked?.Invoke(idAvatar);
    }

    /// <summary>Raised with the number of the doll.</summary>
    public event Action<int>? OnClicked;

    public Node Node => button.Node;

    public int idAvatar { get; private set; } = -1;

    /// <param name="doll">The number of the doll; null hides the button.</param>
    public void Show(int? doll)
    {
        button.Node.Active = doll != null;
        if (doll is not { } id) return;
        idAvatar = id;
        avatarVisual.SetParams(id);
    }
}
