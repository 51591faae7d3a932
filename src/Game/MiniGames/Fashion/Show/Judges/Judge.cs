namespace Game.MiniGames.Fashion.Show.Judges;

/// <summary>
/// One of the three judges at the desk. Each has a face, a voice, a mood and a greeting of its own; the clothes are new at every show.
/// </summary>
sealed class Judge : FashionShowCharacter
{
    const string sidIdleAnimation = "sit_idle_0", showGradeSignAnimation = "judge_sign", showGradeSignIdleAnimation = "judge_sign_idle";
    const float DollSize = 0.78f, SeatHeight = 0.46f;

    /// <summary>The three judges: the precise one, the cheerful one, and the grand one.</summary>
    static readonly (string Tone, string Iris, ItemType Type, string Thing, string Hi, string Watches, FloatRange Severity,
        float Voice)[] people =
    [
        ("light", "iris_1", ItemType.Glasses, "glasses_0", "seated_happy_3", "judge_think", new(0, 10), 1.08f),
        ("middle", "iris_2", ItemType.Glasses, "glasses_4", "seated_happy_1", "seated_happy_0", new(0, 15), 0.9f),
        ("dark", "iris_0", ItemType.Beads, "beads_1", "seated_happy_2", "seated_talk", new(0, 8), 0.98f),
    ];

    public required GradeSign gradeSign { get; init; }
    public required int Number { get; init; }

    /// <param name="floor">The point of the floor below the armchair.</param>
    public static Judge AddTo(Node place, Vector2 floor, int number)
    {
        var seat = place.Add($"Judge{number}", floor + new Vector2(0, SeatHeight));
        var sign = place.Add($"Sign{number}");
        var doll = seat.AddDoll(-1, front: true, size: DollSize);
        doll.Node.Get<PersonageAnimationController>()!.Destroy();
        doll.Node.Add(new AnimationControllerBase(doll.Doll));
        doll.Doll.SortingOrder = ShowDepth.Doll;
        var (tone, iris, type, thing, _, _, _, _) = people[number];
        doll.Equip(SkinNames.Write("head", tone), ItemType.Skin);
        doll.Equip(SkinNames.Write("iris", iris), ItemType.Eyes);
        doll.Equip(SkinNames.Write(SkinNames.PartOf(type.ToEntry()), thing), type);
        sign.Active = false;
        return doll.Node.Add(new Judge { Number = number, gradeSign = sign.Add(new GradeSign(doll.Doll)) });
    }

    protected override void OnEnable() => SitIdle();

    public void SitIdle() => animationController.SetAnimation(sidIdleAnimation, loop: true, randomFrame: true);

    public void SitWithGradeSign() => animationController.SetAnimation(showGradeSignIdleAnimation, loop: true, randomFrame: true);

    public void Greeting(float delay) => this.Invoke(() =>
    {
        animationController.SetAnimation(people[Number].Hi, loop: false, SitIdle);
        ExclamationPlayer.Play(Chance.Coin ? ExclamationType.HELLO : ExclamationType.HI, speed: people[Number].Voice);
    }, delay);

    public void Rejoice() => animationController.SetAnimation(people[(Number + 1) % people.Length].Hi, loop: false, SitIdle);

    /// <summary>Decides the mark at once, and shows it later. Until then the judge thinks about it in its own way.</summary>
    public void EvaluateCharacter(FashionShowParticipant participant, float delay)
    {
        var grade = EvaluateFashionParticipantService.EvaluateFashionParticipant(participant, people[Number].Severity);
        participant.FashionPoints = grade;
        gradeSign.SetGrade(grade);
        if (delay > 0) animationController.SetAnimation(people[Number].Watches, loop: true);
        this.Invoke(ShowGradeSign, delay);
    }

    public void ShowGradeSign()
    {
        animationController.SetAnimation(showGradeSignAnimation, loop: false, SitWithGradeSign);
        gradeSign.Node.Active = true;
        AudioController.PlaySound("show-sign");
        this.Invoke(() => Particles.Show(Effects.Stars, gradeSign.Node.WorldPosition + new Vector2(0.55f, 1.7f), order: ShowDepth.Sign),
            GradeSign.UntilHandIsUp);
    }

    public void HideGradeSign()
    {
        gradeSign.Node.Active = false;
        SitIdle();
    }
}
