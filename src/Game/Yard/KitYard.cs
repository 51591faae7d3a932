namespace Game.Yard;

/// <summary>What mini-games share, to be seen and tried by hand: panels to choose from, the helping hand, effects, camera framings.</summary>
public sealed class KitYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3D3") });
        Root.Add("Choices").Add<ChoiceCorner>();
    }
}
