namespace Game.MiniGames.Garden.Massage;

/// <summary>
/// The doll in the chair, in her own clothes. Each zone moves her in its own way, and each touch makes her cheeks a little warmer.
/// </summary>
sealed class MassageChairCharacter : Component
{
    const string Idling = "lounge_idle", ReactToAroma = "lounge_aroma";

    /// <summary>The doll's scale, and her place from the chair's foot.</summary>
    const float Size = 1;

    static readonly Vector2 seat = new(0, 0.2f);

    Chair chair = null!;
    AnimationControllerBase animator = null!;
    CharacterReactions reactions = null!;

    /// <summary>Whether a scent has come while the doll still felt a zone.</summary>
    bool smellsLater;

    public event Action? OnCompleteMassageAnimation;

    public Skeleton Doll { get; private set; } = null!;

    /// <summary>The middle of her face.</summary>
    public Vector2 Face => Doll.BoneToWorld("head", new(0, -80));

    public static MassageChairCharacter AddTo(Chair chair)
    {
        var skin = chair.Node.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, seat, size: Size);
        var node = skin.Node;
        var animator = node.Add(new AnimationControllerBase(skin.Doll));
        return node.Add(new MassageChairCharacter
        {
            chair = chair, Doll = skin.Doll, animator = animator,
            reactions = node.Add(new CharacterReactions(animator) { BreakableAnimations = [Idling] }),
        });
    }

    protected override void OnEnable()
    {
        chair.OnSelectedMassageZone += FeelMassage;
        chair.OnSelectedHeatingZone += FeelWarmth;
        chair.OnSelectedAroma += Smell;
    }

    protected override void OnDisable()
    {
        chair.OnSelectedMassageZone -= FeelMassage;
        chair.OnSelectedHeatingZone -= FeelWarmth;
        chair.OnSelectedAroma -= Smell;
    }

    protected override void OnStart() => Doll.Play(Idling, mix: 0);

    void Idle() => animator.SetAnimation(Idling, loop: true);

    void FeelMassage(ChairZoneType zone)
    {
        Feel(zone, () => OnCompleteMassageAnimation?.Invoke());
        ExclamationPlayer.Play(ExclamationType.SATISFIED);
    }

    void FeelWarmth(MassageChairHeatingZone zone) => Feel(zone.ChairZoneType, () => { });

    void Feel(ChairZoneType zone, Action done) =>
        animator.SetAnimation($"lounge_{zone.ToString().ToLowerInvariant()}", loop: false, () =>
        {
            Idle();
            done();
            if (smellsLater) Smell();
        }, breakIfCurrent: true);

    void Smell()
    {
        smellsLater = !reactions.IsCanPlayReaction;
        if (smellsLater) return;
        reactions.TryPlayReaction(ReactToAroma);
        ExclamationPlayer.Play(ExclamationType.DELIGHT);
    }

    /// <summary>Lets the rested doll smile in her sleep.</summary>
    public void Melt()
    {
        Doll.Mood = "sleep";
        Particles.Show(Effects.Hearts with { Rate = 9, Area = new(2.4f, 1) }, Doll.BoneToWorld("head", new(0, -150)),
            order: Chair.Before + 20);
        ExclamationPlayer.Play(ExclamationType.SATISFIED);
    }
}
