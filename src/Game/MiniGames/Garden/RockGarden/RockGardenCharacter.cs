using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden;

/// <summary>
/// The doll, who watches from the moss. On wide screens, where an open panel would hide half of her, she takes a walk meanwhile. At the end
/// she walks to the carpet, and does her yoga there.
/// </summary>
sealed class RockGardenCharacter : Component
{
    const string YogaAnimation = "yoga", MoveAnimation = "walk_0";
    const float Size = 0.52f, MoveSpeed = 2.5f;

    /// <summary>The place between the ornament and the rocks on the doll's way.</summary>
    static readonly Vector2 aroundOrnament = new(4.5f, -2.75f);

    /// <summary>How far beyond the edge of the view she goes, and half the widths of her face and of her hair.</summary>
    const float Beyond = 1, Face = 0.42f, Hair = 0.7f;

    AnimationControllerBase animationController = null!;
    Vector2 home;
    Tween? walk;
    bool isCalled;

    public Skeleton Doll { get; private set; } = null!;

    public bool IsAtYoga => animationController.CurrentAnimation == YogaAnimation;

    public static RockGardenCharacter AddTo(Node root, Vector2 place)
    {
        var skin = root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, place, size: Size);
        skin.Node.Scale = new(-Size, Size); // mirrored, so that the doll looks to the left, at the sand
        skin.Doll.SortingOrder = SandHill.OrderAt(place.Y);
        return skin.Node.Add(new RockGardenCharacter
        {
            Doll = skin.Doll,
            animationController = skin.Node.Add(new AnimationControllerBase(skin.Doll))
        });
    }

    protected override void OnStart()
    {
        home = Node.WorldPosition;
        Run(TakeWalks());
    }

    IEnumerator TakeWalks()
    {
        for (var isAway = false; !isCalled; isAway = !isAway)
        {
            // she looks four times: a panel that slides past covers her only for a moment, and after one the next may follow at once
            for (var looks = 0; looks < 4; looks = IsHalfHidden == isAway ? 0 : looks + 1) yield return Wait.Seconds(0.3f);
            if (isCalled) yield break;
            Stroll(isAway ? home : home with { X = Camera.Main!.View.Max.X + Beyond });
            while (walk is { IsOver: false }) yield return null;
        }
    }

    /// <summary>
    /// Whether a panel would hide her face at her usual place, but not all of her hair: it would look out. Hair alone may lie behind a panel.
    /// </summary>
    bool IsHalfHidden => IsHidden(-Hair) != IsHidden(Hair) && (IsHidden(-Face) || IsHidden(Face));

    bool IsHidden(float side) =>
        Interface.Touched(Camera.Main!.ToScreen(home + new Vector2(side, Doll.BoneToWorld("head").Y - Node.WorldPosition.Y))) != null;

    void Stroll(Vector2 to)
    {
        animationController.SetAnimation(MoveAnimation, loop: true);
        Node.Scale = new(to.X > Node.X ? Size : -Size, Size);
        walk = Walk(Node.WorldPosition, to).OnDone(() =>
        {
            Node.Scale = new(-Size, Size);
            animationController.SetAnimation("idle_0", loop: true);
        });
    }

    /// <summary>Lets the doll cheer once.</summary>
    public void Cheer() => animationController.SetAnimation("cheer", loop: false,
        () => animationController.SetAnimation("idle_0", loop: true));

    public void MoveToCarpet(Vector2 point)
    {
        isCalled = true;
        walk?.Kill();
        Node.Scale = new(-Size, Size);
        animationController.SetAnimation(MoveAnimation, loop: true);
        Doll.SortingOrder = SandHill.OrderAt(aroundOrnament.Y);
        new Sequence().Append(Walk(Node.WorldPosition, aroundOrnament)).Append(Walk(aroundOrnament, point))
            .OnDone(() => animationController.SetAnimation(YogaAnimation, loop: true)).BoundTo(Node);
    }

    Tween Walk(Vector2 from, Vector2 to) => Node.MoveTo(to, Vector2.Distance(from, to) / MoveSpeed).With(Ease.Linear);
}
