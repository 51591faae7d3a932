using Yard.Outside;
namespace Yard;

/// <summary>An offer between scenes with a scene of its own. Here it is shown in front of a scene that stays.</summary>
sealed class Detour : SceneOfferBase
{
    static Detour? offer;

    public override int priority => 50;
    public override bool type => false;
    public override string OfferScene => SceneList.NameOf(typeof(DetourScene));
    public override IReadOnlyCollection<string> ScenesList => [nameof(FrameworkYard)];

    public static void Begin()
    {
        SceneLoaderBase.AddOffer(offer = new());
        SceneLoaderBase.SimulateTransition("Around the corner", () => SceneLoaderBase.RemoveOffer(offer));
    }

    public sealed class DetourScene : Scene
    {
        protected override void Build()
        {
            Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3D3") });
            Root.AddCanvas().Node.AddButton("ui/buttons/pill-positive", text: "Back", clicked: () => offer?.OnComplete());
        }
    }
}
