namespace Game.MainMenu;

/// <summary>What <c>tools/Film</c> films: a doll comes to the tower, rides up past the floors, and waves from the roof.</summary>
public sealed class IntroFilmScene : Scene
{
    public const float Seconds = 15;

    protected override void Build()
    {
        var tower = TowerStreet.Build(Root, lightsAt: 4.1f);
        tower.View.Enabled = false;
        var canvas = Root.AddCanvas().Node;
        var title = canvas.AddEmblem(MainMenuScene.TitlePlace, MainMenuScene.TitleShare, At.Bottom);
        title.Scale = default;
        var cover = canvas.AddCurtain(Color.Hex("#321458"));
        Root.Add(new IntroStory { Tower = tower, Title = title, Cover = cover });
    }
}
