/*
 * Turns the master, picks animations and hurries the master to a place. Rotate and Play look at
 * coming, the tween of the current walk: while it runs they only store the request in toRight and
 * afterComing, and Arrive carries it out. ComeTo starts that walk with Face and Animator.Play
 * directly, so that its own turn and steps aren't put off.
 */
namespace Game.Reception.Salon;

// How a master moves when it is told to.
public sealed partial class MasterController
{
    const float Near = 0.1f, Behind = 0.25f, Hurry = 4;

    Tween? coming;
    (string Animation, bool Loop)? afterComing;
    bool toRight = true;

    /// <summary>Turns the master. One that is still on the way turns on arrival.</summary>
    public void Rotate(bool toRight)
    {
        this.toRight = toRight;
        if (coming is not { IsOver: false }) Face(toRight);
    }

    void Face(bool toRight) =>
        body.Scale = new(toRight ? DollBuilding.FloorSize : -DollBuilding.FloorSize, DollBuilding.FloorSize);

    public void Rotate(Vector2 pointTo) => Rotate(pointTo.X >= Node.WorldPosition.X);

    public void StartIdle() => IdleAnimation(toRight);
    public void StartIdleSit() => IdleSitAnimation(toRight);
    public void StartTalk() => TalkAnimation(toRight);
    public void StartTalkSit() => TalkSitAnimation(toRight);
    public void StartWalk()
    {
        Play("walk_0");
        Animator.KeepStep(Speed);
    }

    public void IdleAnimation(bool toRight) => Turned(toRight, ["idle_0", "idle_1", "idle_2", "idle_3"]);
    public void IdleSitAnimation(bool toRight) => Turned(toRight, ["sit_idle_0", "sit_idle_1", "sit_idle_2"]);
    public void TalkAnimation(bool toRight) => Turned(toRight, ["talk"]);
    public void TalkSitAnimation(bool toRight) => Turned(toRight, ["talk_sit_0", "talk_sit_1"]);

    public void StartFun(int index, bool loop) => Play(role.Fun[index], loop);

    public float GetFunAnimationDuration(int index) => Animator.Data.Find(role.Fun[index], Animator.View).Duration;

    /// <summary>Puts a thing into the master's hand; "default" empties it.</summary>
    public void SetSkin(string name, int variant = 0) =>
        MasterSkins.Take(Animator, name, Array.Find(role.Look, part => part.Part == "glasses").Name ?? "", variant);

    void Turned(bool toRight, string[] animations)
    {
        Rotate(toRight);
        Play(Chance.Pick(animations));
    }

    void Play(string animation, bool loop = true)
    {
        // The last request made on the way wins. Otherwise an animation that already plays runs on
        // instead of starting over.
        if (coming is { IsOver: false }) afterComing = (animation, loop);
        else if (Animator.Playing()?.Animation != animation) Animator.Play(animation, loop);
    }

    /// <summary>
    /// The master hurries over, behind guests who sit on the way. A movement that is asked for meanwhile starts on arrival.
    /// </summary>
    public void GoToActionPosition(int index) => ComeTo(ActionPoses[index].WorldPosition);

    public void ComeTo(Vector2 place)
    {
        coming?.Kill();
        afterComing = null;
        var isShort = Vector2.Distance(place, Node.WorldPosition) < Near;
        // A walk that is out of view or too short to show is skipped, and the master is placed
        // there at once.
        if (!Node.IsLive || isShort || !IsVisible)
        {
            Node.WorldPosition = place;
            return;
        }
        // Face leaves the toRight field alone, so the direction asked for is kept until arrival.
        Face(place.X >= Node.WorldPosition.X);
        Animator.Play("walk_0");
        Animator.KeepStep(Hurry);
        var way = WayTo(place);
        // Adds up the legs from the current position, so the speed is the same on any way: 8 units
        // at Hurry 4 take 2 seconds.
        var length = way.Prepend(Node.WorldPosition).Zip(way, Vector2.Distance).Sum();
        coming = Node.MoveAlong(way, length / Hurry, smooth: false).With(Ease.Linear).OnDone(Arrive);

        Vector2[] WayTo(Vector2 place)
        {
            var here = Node.WorldPosition;
            float[] guests = [.. GuestsUntil(place.X).Where(seat => seat.TakerType != TakerType.ENTRY_STAND)
                .Select(seat => seat.Node.WorldPosition.Y)];
            // The sideways leg runs at the lower of the two heights: both from (0, 1) to (3, 2)
            // and back, the corner is (3, 1).
            if (guests.Length == 0) return [place.Y > here.Y ? new(place.X, here.Y) : new(here.X, place.Y), place]; // in front of furniture
            // Passes above the highest guest: guests at 1 and 1.5 with a target at 1.2 give 1.75.
            var back = MathF.Max(place.Y, guests.Max() + Behind);
            return [new(here.X, back), new(place.X, back), place];
        }

        void Arrive()
        {
            // Cleared before Play, which would only store the animation again if the walk still
            // counted as running.
            coming = null;
            Face(toRight);
            var (animation, loop) = afterComing ?? ("idle_0", true);
            Play(animation, loop);
        }
    }
}
