/*
 * Puts a complete doll together on its node and answers taps and drags. OnPlaced builds the parts
 * and OnStart lets her stand; a tap starts a wave, a word and a short emoji. During a drag the
 * detector's events choose the swing, and its startCheck also tells OnUpdate that the doll is
 * being held. Letting go starts a fall that ends in Stand again.
 */
namespace Yard.Dolls;

/// <summary>A doll that greets when it is tapped, hangs from the finger that drags it, and lands on the floor again.</summary>
sealed class YardDoll : Component, IPointerClick, IDragStart, IDrag, IDragEnd
{
    /// <summary>
    /// FloorTop and FloorBottom bound the heights at which a doll may stand. HeldAt is how far her
    /// position hangs below the pointer, and Fall is the speed of landing in units per second.
    /// </summary>
    const float FloorTop = -1.5f, FloorBottom = -4.9f, HeldAt = 1.9f, HeadHeight = 2.75f, Fall = 12;

    DragDirectionDetector direction = null!;
    AwatarShadowController shadow = null!;
    /// <summary>
    /// The latest landing, kept so that a new drag can stop it.
    /// </summary>
    Tween? motion;

    public event Action<YardDoll>? Tapped;

    public required SkinVariant FirstLook { get; init; }

    public DollsSkinController Look { get; private set; } = null!;
    public PersonageAnimationController Moves { get; private set; } = null!;
    public DollPropsController Props { get; private set; } = null!;
    public CharacterShine Shine { get; private set; } = null!;
    public EmojiCloud Cloud { get; private set; } = null!;

    protected override void OnPlaced()
    {
        // Look is set further down and serves as the mark that the doll is already built, so
        // placing the node again adds nothing twice.
        if (Look != null) return;
        Node.Add(new SortingGroup());
        Node.Add(new BoxCollider(1.1f, 2.6f) { Offset = new(0, 1.3f), IsTrigger = true });
        direction = Node.Add(new DragDirectionDetector());
        var ground = Node.Add("Shadow");
        ground.Add(new Sprite("floor4/doll-shadow", -1));
        shadow = ground.Add(new AwatarShadowController { MaxYPosition = FloorTop });
        shadow.Show(true);
        Shine = Node.Add(new CharacterShine());
        Look = Node.AddDoll(FirstLook);
        Moves = Look.Node.Require<PersonageAnimationController>();
        Props = Look.Node.Require<DollPropsController>();
        Cloud = Node.Add("Says", new(0, HeadHeight)).Add(new EmojiCloud());
        // The handlers use Moves, which is why they are attached only after it has been found.
        direction.toLeftDrag += () => Swing(PersonageDragDirection.LEFT);
        direction.toRightDrag += () => Swing(PersonageDragDirection.RIGHT);
        direction.stay += () => Swing(PersonageDragDirection.STAY);
    }

    protected override void OnStart() => Stand();

    /// <summary>
    /// A held doll lies in front of the others. Otherwise the lower one covers the higher: height
    /// -1.5 gives order 30 and -4.9 gives 98.
    /// </summary>
    protected override void OnUpdate() => Node.Require<SortingGroup>().SortingOrder = direction.startCheck ? 1000 : -(int)(Node.Y * 20);

    public void Stand() => Moves.SetIdleAnimation(PersonagePosition.STAY, false, false);

    public void OnPointerClick(PointerEvent e)
    {
        // Listeners are told first, before the doll herself begins to greet.
        Tapped?.Invoke(this);
        Props.RemoveProps();
        Moves.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
        ExclamationPlayer.Play(Chance.Coin ? ExclamationType.HI : ExclamationType.HELLO);
        Run(Greet());
    }

    /// <summary>
    /// The cloud stays for two seconds, while the tap handler that started this has long returned.
    /// </summary>
    IEnumerator Greet()
    {
        Cloud.Show(Reaction.Emoji1, Chance.Pick([Reaction.Emoji0, Reaction.Emoji2, Reaction.Emoji5, Reaction.Flower0]));
        yield return Wait.Seconds(2);
        Cloud.Hide();
    }

    public void OnDragStart(PointerEvent e)
    {
        // A landing still under way would otherwise go on changing the height against the finger.
        motion?.Kill();
        Props.RemoveProps();
        Cloud.Hide();
        direction.startCheck = true;
        ExclamationPlayer.Play(ExclamationType.SLIGHT_FRIGHT);
    }

    public void OnDrag(PointerEvent e) => Node.WorldPosition = e.PlaceFor(Node) - new Vector2(0, HeldAt);

    public void OnDragEnd(PointerEvent e)
    {
        // This also ends the raised sorting order that OnUpdate gives to a held doll.
        direction.startCheck = false;
        var floor = Math.Clamp(Node.Y, FloorBottom, FloorTop);
        // The time grows with the distance: from 2.1 down to -1.5 is 3.6 units, so 0.35 seconds.
        // The added 0.05 keeps the time above zero when the doll is let go within the floor's
        // range and does not fall at all.
        motion = Node.MoveYTo(floor, MathF.Abs(Node.Y - floor) / Fall + 0.05f).With(Ease.InQuad).OnDone(Stand);
    }

    void Swing(PersonageDragDirection to) => Moves.SetDragAnimation(to, moveDirection: 1);
}
