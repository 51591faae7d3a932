namespace Game.Yard;

/// <summary>What mini-games share, to be seen and tried by hand: panels to choose from, the helping hand, effects, camera framings.</summary>
public sealed class KitYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3D3") });
        HandCorner.Build(Root.Add("Hands", new(-8.2f, 4)));
        Root.Add("Choices", new(-2.7f, -4.2f)).Add<ChoiceCorner>();
    }
}
