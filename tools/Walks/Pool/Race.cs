/*
 * Swims a race by drumming on the doll until it stops swimming, and on a toy in its way once the
 * child has had time to notice it. The result arrives through the finish event and decides the
 * reward.
 */
using Game.MiniGames.Pool.Race;

namespace Walks.Pool;

/// <summary>A race in the great pool. The child taps quickly on its doll, and sees late that a toy is in the way.</summary>
sealed class Race : WalkThrough
{
    bool hasWon;

    public override Scenes Floor => Scenes.ReceptionFloor_3;
    public override CabinetType Entry => CabinetType.WATER_COMPETITION;
    public override int Reward => hasWon ? 20 : 10;

    protected override void Play(Child child)
    {
        var root = child.Find("Stage").Parent!;
        var race = root.Get<SwimmingCompetitionController>()!;
        var (player, taps) = (race.Swimmers.Player, 0);
        race.FinishChecker.OnFinished += winner => hasWon = winner == player;
        child.Await(() => race.Power.IsActive, "start", 30);
        var checker = player.Node.Find("Ahead")!.Get<ObstaclesChecker>()!;
        (Obstacle? toy, float since) = (null, 0);
        child.Learn();
        while (player.IsSwimming)
        {
            if (++taps % 8 == 0) child.Do($"tap {taps}");
            // The clock restarts whenever the first obstacle changes, so each new toy is noticed
            // late again.
            if (toy != checker.FirstObstacle) (toy, since) = (checker.FirstObstacle, child.Now);
            // A toy first met at 12 seconds is tapped only after 12 plus Late; until then the taps
            // still go to the doll.
            var sees = toy != null && child.Now > since + Child.Late;
            child.Drum(sees ? toy!.Node.WorldPosition : player.Node.WorldPosition + new Vector2(0.1f, 0.1f));
        }
        child.Expect(player.Node.X >= SwimmingCompetitionScene.Finish, "the doll hasn't swum to the end");
    }
}
