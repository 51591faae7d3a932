/*
 * Builds the catwalk, its crowds and the winners' steps once, and offers scaled containers in
 * which others can put the dolls. The steps, their two containers and the confetti hang under one
 * node that starts inactive. ShowPodiums reveals that node, and PlayReactionsToWinner then starts
 * the confetti, so they are to be called in this order.
 */
namespace Game.MiniGames.Fashion.Show.States;

/// <summary>The catwalk with the audience, and the winners' steps that come at the end.</summary>
sealed class FashionShowPodiumState() : FashionShowState(FashionState.Podium, WholeStage)
{
    const float DollSize = 0.9f, ArchSize = 0.94f;

    static readonly ActionCameraPreset steps = ActionCameraPreset.Around(new(0.2f, -0.3f), new(11.4f, 9.6f), duration: 2.4f);

    readonly List<Particles> reactionParticles = [];
    Node podiumsGameObject = null!;

    public Node performanceCharacterPosContainer { get; private set; } = null!;
    public Node defaultPodiumCharacterPosContainer { get; private set; } = null!;
    public Node winnerPodiumCharacterPosContainer { get; private set; } = null!;

    public ActionCameraPreset showPodiumsCameraPreset => steps;

    protected override void OnPlaced()
    {
        if (podiumsGameObject != null) return;
        var art = FashionShowScene.Art;
        NightRoof.AddTo(Node);
        AddArch(art);
        NightRoof.AddCrowd(Node, "crowd-far", 2.2f, -2, ShowDepth.CrowdBehind, 0.5f);
        NightRoof.AddCrowd(Node, "crowd-middle", 3.1f, -3.3f, ShowDepth.CrowdBehind + 1, 0.56f);
        NightRoof.AddFlashes(Node, -1);
        NightRoof.AddCrowd(Node, "crowd-near", 4.6f, -5.9f, ShowDepth.CrowdBefore, 0.62f);
        performanceCharacterPosContainer = AddPlace(Node, "Catwalk", new(0, -4.3f), DollSize);
        // This node has to exist before the calls of AddStep, which hang their pictures and places
        // under it.
        podiumsGameObject = Node.Add("Steps");
        defaultPodiumCharacterPosContainer = AddStep("step-second", new(2.75f, -3.7f), 0.72f);
        winnerPodiumCharacterPosContainer = AddStep("step-first", new(-2.3f, -2.9f), 0.76f);
        // The confetti waits for PlayReactionsToWinner, and its order, one below the dolls', keeps
        // it behind them.
        foreach (var x in (float[])[-5, 0, 5])
            reactionParticles.Add(podiumsGameObject.Add("Confetti", new(x, 0))
                .Add(new Particles(Effects.Confetti, ShowDepth.Doll - 1) { StartsByItself = false }));
        podiumsGameObject.Active = false;
    }

    void AddArch(StageArt art)
    {
        var arch = art.Put(Node, "roof/podium-arch", new(0, -0.84f), ShowDepth.Arch).Node;
        arch.Scale = new(ArchSize);
        // A lamp needs 0.5 seconds to dim and 0.5 to brighten, and the delays of 0, 0.2, 0.4, 0.6
        // and 0.8 seconds spread five neighbours evenly over that second. Lamp 5 starts together
        // with lamp 0.
        foreach (var (number, place) in art.Points("roof/podium-arch", "lamps").Index()) // lets the light run around the arch
            arch.Add("Lamp", place).Add(new Sprite("roof/podium-lamp", ShowDepth.Arch + 1)).FadeTo(0.2f, 0.5f).After(number % 5 * 0.2f)
                .Loop(mode: LoopMode.BackAndForth);
    }

    Node AddStep(string picture, Vector2 place, float size)
    {
        FashionShowScene.Art.Put(podiumsGameObject, picture, place, ShowDepth.Step);
        // The place is a sibling of the step's picture at the same point, not its child, so the
        // size scales the doll and leaves the step as it is.
        return AddPlace(podiumsGameObject, picture + "-place", place, size);
    }

    static Node AddPlace(Node parent, string name, Vector2 place, float size)
    {
        var container = parent.Add(name, place);
        container.Scale = new(size);
        return container;
    }

    public void ShowPodiums() => podiumsGameObject.Active = true;

    public void PlayReactionsToWinner()
    {
        foreach (var particles in reactionParticles) particles.Play();
    }
}
