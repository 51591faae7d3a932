using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Salon.EggCatching;

/// <summary>
/// A basket that the player drags below falling eggs. Let go, it comes down below the arch, where it goes on catching. Eggs heap up in it,
/// and when it is full, they hatch and fly away.
/// </summary>
sealed class Basket : MovableActivity, ITriggerEnter
{
    const float DownSeconds = 0.35f;

    /// <summary>The y of the basket's middle while it stands, from the arch's foot: behind the visitor who waits at the desk.</summary>
    const float Standing = 0.35f;

    /// <summary>The y of the basket's lower edge, from its middle.</summary>
    const float Foot = -0.9f;

    /// <summary>The scales of an egg in the basket and of a chick.</summary>
    const float EggSize = 0.72f, ChickSize = 0.8f;

    /// <summary>The sorting orders of the basket's back and front. Between them eggs lie in three rows, the lowest in front.</summary>
    const int Back = -5, Front = 5;

    /// <summary>The seconds in which the hint's hand moves to and fro, and how often the hint comes during a visit.</summary>
    const float SwaySeconds = 2.4f;
    const int MostHints = 3;

    readonly List<Sprite> eggs = [];
    SortingGroup group = null!;
    Vector2[] seats = [];
    Picture chick = null!;
    int taken, hints;
    float minX, maxX;
    bool isKnown;
    FingerTutorial? hint;

    /// <summary>Raised when the basket is full and the eggs hatch.</summary>
    public event Action? Hatching;

    public bool IsHeld => isThisObject;

    public int SortingOrder => group.SortingOrder;

    /// <summary>The height of the floor on which the basket stands.</summary>
    public float Ground => Node.Parent!.WorldPosition.Y + Standing + Foot;

    /// <summary>The basket stands before whoever comes in through the arch.</summary>
    public override bool LetsTapsThrough => true;

    static ScriptsController Floor => ScriptsController.Instance!;

    public static Basket AddTo(Node arch, StageArt art, float minX, float maxX)
    {
        var node = arch.Add("Basket", new(0, Standing));
        var group = node.Add(new SortingGroup { SortingOrder = FloorDepth.At(arch.WorldPosition.Y + Standing + Foot) + 5 });
        art.Put(node, "basket-back", order: Back);
        art.Put(node, "basket", order: Front);
        node.Add(new BoxCollider(2.7f, 1.9f) { Offset = new(0, 0.1f), IsTrigger = true });
        return node.Add(new Basket
        {
            IsForAvatarUsed = false, group = group, minX = minX, maxX = maxX,
            seats = art.Points("basket-back", "seats"), chick = Picture.Load(art["chick"]),
        });
    }

    /// <summary>Also brings the arch into the middle of the view, where no button lies over a hen.</summary>
    protected override void PickUp()
    {
        Floor.cameraFollow.StartMove(Node.Parent);
        Node.KillTweens();
        group.SortingOrder = FloorDepth.Carried;
        AudioController.PlaySound("egg-basket-taken");
    }

    protected override void Follow()
    {
        var view = Floor.floorController.Hall.World;
        Node.WorldPosition = Vector2.Clamp(HitChecker.Finger, view.Min, view.Max);
    }

    protected override void Drop()
    {
        Floor.cameraMoving.Play();
        Node.MoveLocalTo(new(Math.Clamp(Node.X, minX, maxX), Standing), DownSeconds).With(Ease.InQuad)
            .OnDone(() => group.SortingOrder = FloorDepth.At(Node.WorldPosition.Y + Foot) + 5);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Node.Get<Egg>() is not { IsFalling: true } egg) return;
        if (taken < seats.Length)
        {
            var (seat, order) = (seats[taken], -(int)(seats[taken].Y * 4));
            taken++;
            egg.Catch(Node, seat, EggSize, order, look => Keep(look, seat, order));
        }
        else egg.Catch(Node, new(egg.Node.X * 0.3f, -0.3f), EggSize, Back + 1, null);
        if (!isThisObject) return; // nobody plays, so the basket catches silently
        isKnown = true;
        hint?.Stop();
        AudioController.PlaySound("egg-caught");
        Particles.Show(Effects.Stars with { Burst = 8, Size = (0.3f, 0.6f) }, Node.WorldPosition + new Vector2(0, 0.4f),
            order: group.SortingOrder + 1);
    }

    void Keep(Picture look, Vector2 seat, int order)
    {
        var egg = Node.Add("Caught", seat).Add(new Sprite(look, order));
        egg.Node.Scale = new(EggSize);
        egg.Node.DoJelly();
        eggs.Add(egg);
        if (eggs.Count == seats.Length) Run(Hatch());
    }

    IEnumerator Hatch()
    {
        yield return Wait.Seconds(0.5f);
        Hatching?.Invoke();
        if (isThisObject) AudioController.PlaySound("chicks-hatch");
        foreach (var egg in eggs)
        {
            egg.Picture = chick;
            egg.Node.Scale = new(ChickSize);
            egg.Node.PunchScale(0.4f, 0.5f, 3);
            Particles.Show(Effects.Puff with { Burst = 3, Size = (0.2f, 0.4f) }, egg.Node.WorldPosition, order: group.SortingOrder + 1);
            yield return Wait.Seconds(0.07f);
        }
        yield return Wait.Seconds(0.8f);
        foreach (var bird in eggs) FlyAway(bird);
        eggs.Clear();
        taken = 0;
    }

    /// <summary>Lets a chick fly away, flapping as well as it can.</summary>
    void FlyAway(Sprite bird)
    {
        var seconds = Chance.Range(1.1f, 1.7f);
        bird.Node.SetParent(Node.Parent);
        bird.SortingOrder = group.SortingOrder + 1;
        bird.Node.Rotation = -14;
        bird.Node.TurnTo(14, 0.09f).BackAndForth();
        bird.FadeTo(0, 0.3f).After(seconds - 0.3f);
        bird.Node.MoveLocalTo(bird.Node.Position + new Vector2(Chance.Range(-2.6f, 2.6f), 5), seconds).With(Ease.InQuad)
            .OnDone(bird.Node.Destroy);
    }

    /// <summary>
    /// The basket hops to show that it wants to be taken, and a hand shows how it is moved, until the child has caught an egg with it. It
    /// never calls the child away from a lesson.
    /// </summary>
    public void Invite()
    {
        if (isKnown || !TutorialForElevator.IsLearned) return;
        Node.PunchPosition(new(0, 0.25f), 0.7f, 3);
        if (hints >= MostHints || Pointer.IsDown || !Floor.hitChecker.isActive
            || Camera.Main?.View.Contains(Node.WorldPosition) != true) return;
        hints++;
        var arch = Node.Parent!;
        var sway = HandGesture.DragNDrop(SwaySeconds, new FingerPlace(arch, Node.Position),
            new FingerPlace(arch, new(minX, Standing)), new FingerPlace(arch, new(maxX, Standing)));
        hint = new(sway) { GivesWay = true };
        hint.Play();
    }
}
