using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls.Wishes;

namespace Walks.Carrying;

/// <summary>
/// One aim of a small child on a floor: to bring a doll to a place, or something to the doll that wishes for it. The child only knows what
/// the screen shows, and its hand shakes. Each errand is a game of its own, and the same seed repeats it exactly.
/// </summary>
public sealed partial class Errand
{
    /// <summary>The seconds until the result is checked, and those for which the view must not move after that.</summary>
    const float Settling = 1.5f, LookingOn = 3;

    const int FewestPixels = 6;

    readonly Scenes floor;
    readonly Random whims;
    readonly HeadlessHost host;
    readonly ShakyHand hand;

    /// <param name="areDressed">Whether the dolls wear random hair and clothes, by the seed.</param>
    public Errand(Scenes floor, int seed, DateTime? day = null, int width = 1280, int height = 720, bool areDressed = false)
    {
        (this.floor, whims) = (floor, new(seed));
        host = new(width, height, seed, day);
        Player.FinishStartUp();
        Player.FinishLessons();
        Player.OpenRooms();
        if (areDressed) Player.DressDolls(seed);
        hand = new(host, whims);
        host.Start(floor.ToString()).Run(2.5f);
    }

    public HeadlessHost Host => host;

    /// <summary>Raised just before the hand lets go, for pictures.</summary>
    public event Action? LetsGo { add => hand.LetsGo += value; remove => hand.LetsGo -= value; }

    static Node Root => World.Scene!.Root;
    static Camera View => Camera.Main!;
    static ScriptsController Scripts => ScriptsController.Instance!;

    /// <summary>All places for dolls, in the order of the scene.</summary>
    public static IReadOnlyList<ActivityTaker> Places =>
        [.. Root.AllBelow<ActivityTaker>(inactiveToo: false)
            .Where(place => PlaceKinds.Find(place.TakerType) != null && place.activitiesTypes.Contains(ActivityType.PERSONAGE))];

    /// <summary>All things for which dolls wish and that a child can bring.</summary>
    public static IReadOnlyList<ItemActivity> Things =>
        [.. Root.AllBelow<ItemActivity>(inactiveToo: false)
            .Where(thing => thing is { IsForAvatarUsed: true, IsTakable: true, WishActivityType: not WishActivityType.NONE }
                && thing.Collider is { Enabled: true } && thing.Kind is { IsOnlyForPlayer: false, Use: not null })];

    Outcome Play(From from, string what, string to, Func<string?> bring, Func<string?> describe, Func<bool> mayMove)
    {
        var (fault, drift) = (default(string), 0f);
        try
        {
            fault = bring();
            host.Run(Settling);
            fault ??= describe();
            var (scene, before) = (World.Scene, View.Node.X);
            host.Run(LookingOn);
            if (World.Scene == scene && !mayMove()) drift = MathF.Abs(View.Node.X - before) * PixelsPerUnit;
        }
        catch (StuckException stuck)
        {
            fault = stuck.Message;
        }
        return new(floor, from, what, to, fault, drift);
    }

    static float PixelsPerUnit => Screen.Height / (2 * View.Size);

    float Sway(float most) => (whims.NextSingle() * 2 - 1) * most;

    void LookAt(float x)
    {
        Scripts.cameraFollow.Stop();
        View.Node.WorldPosition = Scripts.floorController.ClampView(new(x, View.Node.Y));
        host.Run(0.3f);
    }

    /// <summary>Touches the visible part of a thing to take it. The child needs a moment to see whether it has the thing.</summary>
    /// <param name="isMeant">Whether a taken thing is a right one; several may be.</param>
    string? Take(Renderer look, Func<MovableActivity, bool> isMeant)
    {
        var shown = Sight.Of(look);
        for (var waits = 0; shown.Length < FewestPixels && waits < 8; waits++) // hidden behind something that moves
        {
            host.Run(1);
            shown = Sight.Of(look);
        }
        if (Sight.Middle(shown) is not { } seen) return "can't be seen";
        hand.Press(seen);
        for (var time = 0f; !Scripts.hitChecker.dragObject && time < ShakyHand.Reaction; time += host.FrameSeconds)
            host.Run(host.FrameSeconds);
        var taken = Scripts.hitChecker.targetToDrag;
        if (taken != null && isMeant(taken)) return null;
        var fault = Pointer.IsOnInterface ? "a button was in the way" : taken == null ? "not taken" : $"took {taken.Node.Name} instead";
        hand.LetGo();
        return fault;
    }
}
