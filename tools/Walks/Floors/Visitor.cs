/*
 * Plays whichever game the visitor at the desk asks for, then waits for the thanks and checks that
 * the next wish is a different one. Prepare stores a first task from the seed, and Enter reads the
 * number of the wish that really came. Wished turns that number into a game and a scene, on which
 * Scene, Reward and Play depend, so they are right only after Enter.
 */
using Game.MiniGames.Fashion.Accessories;
using Game.Reception.Visits;
using Walks.Fashion;

namespace Walks.Floors;

/// <summary>
/// A visitor's wish: the child finds the visitor, plays the game that the visitor asks for, and gives the present. The seed picks the first
/// wish.
/// </summary>
sealed class Visitor : WalkThrough
{
    /// <summary>The game and the scene for each wish, by its number.</summary>
    static readonly (string Game, Scenes Scene)[] games =
    [
        ("nails", Scenes.Prepare), ("make-up", Scenes.Makeup), ("barber", Scenes.Barber), ("fitting", Scenes.FittingScene),
        ("clothes", Scenes.CreateCloth), ("accessories", Scenes.AccessorySelectType), ("accessories", Scenes.AccessoryCreation),
    ];

    int wish = 1;

    (string Game, Scenes Scene) Wished => games[Math.Min(wish, games.Length) - 1];

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.RECEPTION_FLOOR_I;
    public override Scenes Scene => Wished.Scene;
    public override int Reward => Of(Wished.Game).Reward + TaskInfo.REWARD;

    static VisitorsController Visits => World.Scene!.Root.GetBelow<VisitorsController>()!;

    protected override void Prepare()
    {
        base.Prepare();
        // Tasks count from 1: with seven rows, seed 7 gives task 7 and seed 8 starts again at 1.
        Preferences.SetInt("TaskController_CurrentTask", 1 + (Seed - 1) % games.Length);
    }

    protected override void Enter(Child child)
    {
        child.Start(Floor);
        child.AwaitScene(Floor);
        child.Await(() => Visits.visitorIndication.Shown != null, "visitor at the desk", seconds: 60);
        child.Tap("Visitor indicator");
        child.Wait(1);
        child.Tap("Visitor indicator");
        child.Await(() => Visits.taskPanel.IsShown, "wish");
        child.Wait(1);
        wish = Visits.taskController.Task.ID;
        child.Tap("AcceptTask");
    }

    protected override void Open(Child child)
    {
        // Enter has to come first, because it sets the wish from which Scene is worked out.
        Enter(child);
        child.AwaitScene(Scene);
    }

    protected override void Play(Child child)
    {
        // Wishes before the last are played by the walk of their game. The last one opens at the
        // bench with its kind already set in SceneLoaderParams, so the choosing of a kind is left
        // out.
        if (wish < games.Length) Play(Of(Wished.Game), child);
        else Accessories.Make(child, AccessoryKind.Of(SceneLoaderParams.AccessoryType));
    }

    protected override void PlayOnce(Child child)
    {
        base.PlayOnce(child);
        child.Await(() => Visits.CurrentVisitor is { WishCloud.IsInteractable: true }, "thanks for the present");
        child.Wait(0.7f);
        // The field still holds the number read in Enter, so a different one shows that the
        // controller has moved on.
        child.Expect(Visits.taskController.Task.ID != wish, "the next one wishes for the same");
    }
}
