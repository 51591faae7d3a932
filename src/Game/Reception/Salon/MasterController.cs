using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Salon;

/// <summary>
/// A cabinet's master: greets, strolls and rests in front of the room, shows off the tools of the trade, and talks with those who come.
/// Its node stands on the floor between the master's feet.
/// </summary>
public sealed partial class MasterController(MasterRole role) : Component
{
    const float Speed = 1, SeatHalf = 0.9f;
    const int Tries = 12;

    Node body = null!;
    Routine? greeting, stroll, answer;
    Vector2 pointToMove;
    bool isMoving;

    public MasterRole Role => role;
    public CabinetType GetCabinetType() => role.Cabinet;

    /// <summary>The area in which the master strolls.</summary>
    public Box Area { get; init; }

    /// <summary>The guests' seats: the master doesn't stop in front of them, nor pass a seat on which somebody sits.</summary>
    public ActivityTaker[] Seats { get; init; } = [];

    /// <summary>The places where the master stands at work.</summary>
    public Node[] ActionPoses { get; init; } = [];

    public Skeleton Animator { get; private set; } = null!;

    /// <summary>The cloud in which the master speaks in pictures.</summary>
    public EmojiCloud ControllerCloud { get; private set; } = null!;

    /// <summary>True until the first conversation on this floor: until then the master also shows off the tools.</summary>
    public bool CanPlayActivity { get; private set; } = true;

    /// <summary>True while the master talks with a doll that has come, and can't be disturbed.</summary>
    public bool IsOnDialog
    {
        get;
        private set => Node.Require<Collider>().Enabled = !(field = value);
    }

    /// <summary>True while the master is busy with a thing and doesn't stroll.</summary>
    public bool IsWithActivity { get; set; }

    public bool IsVisible => Camera.Main is { } camera && Animator.WorldBounds.Overlaps(camera.View);

    protected override void OnPlaced()
    {
        if (body != null) return;
        body = Node.Add("Body");
        body.Scale = new(DollBuilding.FloorSize);
        body.Layer = CameraToSpriteMirror.Layer;
        Animator = body.Add(new Skeleton("doll"));
        Animator.AddShadow();
        role.Dress(Animator);
        Animator.Play("idle_0");
        body.Add(new SortsByPlace());
        ControllerCloud = Node.Add("Cloud", new(0, 3.2f)).Add(new EmojiCloud { IsSpeech = true, SortingOrder = FloorDepth.Cloud });
    }

    protected override void OnStart()
    {
        if (IsOnDialog) return; // somebody has come back from the cabinet
        Rotate(toRight: false); // guests are at the left of all masters
        StartGame();
    }

    /// <summary>Starts with a greeting and soon goes on with a stroll.</summary>
    public void StartGame()
    {
        KillAllMovements();
        PlayHello();
        greeting = Run(StrollSoon());

        IEnumerator StrollSoon()
        {
            yield return Wait.Seconds(3);
            StartRandomMoving();
        }
    }

    public void PlayHello() => StartFun(role.Hello, loop: true);

    /// <summary>The master waves and says in a picture what is done here.</summary>
    public void Greet(float seconds)
    {
        if (IsOnDialog || IsWithActivity) return;
        KillAllMovements();
        PlayHello();
        if (WishPictures.For(role.Wish) is { } trade) ControllerCloud.Show([trade]);
        answer = Run(GoOn());

        IEnumerator GoOn()
        {
            yield return Wait.Seconds(seconds);
            ControllerCloud.Hide();
            StartRandomMoving();
        }
    }

    public void StartRandomMoving()
    {
        IsWithActivity = IsOnDialog = false;
        stroll?.Stop();
        stroll = Run(StrollAndRest());
    }

    IEnumerator StrollAndRest()
    {
        while (true)
        {
            var seconds = GoSomewhere();
            yield return Wait.Seconds(seconds);
            StopRandomMoving();
            StartIdle();
            yield return Wait.Seconds(Chance.Range(5, 15));
        }
    }

    /// <summary>
    /// Starts a walk of up to three seconds and returns its length; 0 if guests sit on both sides. The walk doesn't end behind
    /// furniture, nor in front of a seat, if there is a choice.
    /// </summary>
    float GoSomewhere()
    {
        var x = Node.WorldPosition.X;
        float[] near = [.. Enumerable.Range(0, Tries).Select(i => x + (i % 2 == 0 ? -1 : 1) * Speed * Chance.Range(1f, 3))
            .Where(place => place >= Area.Min.X && place <= Area.Max.X)];
        if (near.Length == 0) near = [Area.Center.X];
        if (Node.WorldPosition.Y > Area.Max.Y) near = [x]; // straight out from behind the furniture
        near = [.. near.Where(place => !GuestsUntil(place).Any())];
        if (near.Length == 0) return 0;
        var y = Chance.Range(Area.Min.Y, Area.Max.Y);
        var places = ScriptsController.Instance?.freePlaces;
        float[] seen = [.. near.Where(place => places?.IsHidden(new(place, y)) != true)];
        float[] free = [.. seen.Where(place => !Seats.Any(seat => MathF.Abs(seat.Node.WorldPosition.X - place) < SeatHalf)
            && places?.IsFree(new(place, y), Node) != false)];
        pointToMove = new(Chance.Pick(free.Length > 0 ? free : seen.Length > 0 ? seen : near), y);
        Rotate(pointToMove);
        isMoving = true;
        StartWalk();
        return Vector2.Distance(pointToMove, Node.WorldPosition) / Speed;
    }

    protected override void OnUpdate()
    {
        if (!isMoving || IsWithActivity) return;
        var way = pointToMove - Node.WorldPosition;
        if (GuestsUntil(Node.WorldPosition.X + MathF.Sign(way.X) * Speed * Time.Delta).Any())
        {
            StopRandomMoving(); // somebody has sat down ahead
            StartIdle();
        }
        else if (way != Vector2.Zero) Node.WorldPosition += Vector2.Normalize(way) * Math.Min(Speed * Time.Delta, way.Length());
    }

    /// <summary>The guests who sit between the master and the given x, or right there.</summary>
    IEnumerable<ActivityTaker> GuestsUntil(float place)
    {
        var x = Node.WorldPosition.X;
        return Seats.Where(seat => seat.CurrentActivity is PersonageActivity
            && (seat.Node.WorldPosition.X - x) * MathF.Sign(place - x) is var ahead and > 0 && ahead < MathF.Abs(place - x) + SeatHalf);
    }

    public void StopRandomMoving() => isMoving = false;

    public void KillAllMovements()
    {
        isMoving = false;
        greeting?.Stop();
        stroll?.Stop();
        answer?.Stop();
        greeting = stroll = answer = null;
    }

    /// <summary>Begins a conversation, which ends everything else.</summary>
    public void OnStartDialog()
    {
        (IsOnDialog, CanPlayActivity) = (true, false);
        Node.Get<MasterTaker>()?.BreakAction(null);
        KillAllMovements();
        ControllerCloud.Hide();
        SetSkin(MasterSkins.None);
        IsWithActivity = false;
    }

    public void OnBreakDialog()
    {
        ControllerCloud.Hide();
        SetSkin(MasterSkins.None);
        StartRandomMoving();
    }
}
