namespace Game.Reception.Hub.QuickEntry;

/// <summary>The button that opens the row of faces. While the row is open, its picture shows that it closes the row again.</summary>
public sealed class PlayButton : Component
{
    const string playSparite = "ui/symbols/play", closeSparite = "ui/symbols/close";

    Image imageButton = null!;

    public event Action? OnClicked;

    public static PlayButton AddTo(Node canvas, Vector2 place)
    {
        var button = canvas.AddButton("ui/buttons/round-positive", playSparite, position: place, at: At.BottomLeft, name: "Quick play");
        return button.Node.Add(new PlayButton { imageButton = button.Face!.Node.Children[0].Require<Image>() });
    }

    protected override void OnEnable() => Node.Require<Button>().Clicked += OnButtonClick;

    protected override void OnDisable() => Node.Require<Button>().Clicked -= OnButtonClick;

    void OnButtonClick() => OnClicked?.Invoke();

    public void SetPlayImage() => imageButton.Picture = Picture.Load(playSparite);

    public void SetCloseImage() => imageButton.Picture = Picture.Load(closeSparite);
}
