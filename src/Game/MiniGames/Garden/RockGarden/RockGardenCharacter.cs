using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden;

/// <summary>The doll, who watches from the moss. At the end she walks to the carpet, and does her yoga there.</summary>
sealed class RockGardenCharacter : Component
{
    const string YogaAnimation = "yoga", MoveAnimation = "walk_0";
    const float Size = 0.52f, MoveSpeed = 2.5f;

    /// <summary>The place between the ornament and the rocks on the doll's way.</summary>
    static readonly Vector2 aroundOrnament = new(4.5f, -2.75f);

    AnimationControllerBase animationController = null!;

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

    /// <summary>Lets the doll cheer once.</summary>
    public void Cheer() => animationController.SetAnimation("cheer", loop: false,
        () => animationController.SetAnimation("idle_0", loop: true));

    public void MoveToCarpet(Vector2 point)
    {
        animationController.SetAnimation(MoveAnimation, loop: true);
        Doll.SortingOrder = SandHill.OrderAt(aroundOrnament.Y);
        new Sequence().Append(Walk(Node.WorldPosition, aroundOrnament)).Append(Walk(aroundOrnament, point))
            .OnDone(() => animationController.SetAnimation(YogaAnimation, loop: true)).BoundTo(Node);
    }

    Tween Walk(Vector2 from, Vector2 to) => Node.MoveTo(to, Vector2.Distance(from, to) / MoveSpeed).With(Ease.Linear);
}
