namespace Game.MainMenu;

/// <summary>
/// The film of the very first start, played on the menu's own stage: a doll comes to the tower, rides up past the floors, and waves from
/// the roof.
/// </summary>
public sealed class IntroScene : Scene
{
    protected override void Build()
    {
        var tower = TowerStreet.Build(Root, lightsAt: 4.1f, closeness: 1.6f);
        tower.View.Enabled = false;
        var canvas = Root.AddCanvas().Node;
        var title = canvas.AddEmblem(MainMenuScene.TitlePlace, MainMenuScene.TitleShare, At.Bottom);
        title.Scale = default;
        var cover = canvas.AddCurtain(Color.Hex("#321458"));
        var skip = canvas.AddButton("ui/buttons/round-positive", "ui/symbols/next", position: new(-110, -110),
            at: At.TopRight, name: "Skip");
        skip.Node.Add<IntroSkip>();
        Root.Add(new IntroStory { Tower = tower, Title = title, Cover = cover, Skip = skip });
    }
}
