/*
 * Plays falling blocks through the on-screen buttons until there is no current figure. Play
 * finishes the lesson, then hands each figure to PutDown, which asks Wish for turns and a column,
 * presses the buttons and holds Down. Wish simulates the landing of every possible placement and
 * rates it with Cost. A figure can land by itself at any time, so the steps keep comparing
 * mover.Figure with the figure they began with.
 */
using Game.MiniGames.Arcade.FallingBlocks;

namespace Walks.Arcade;

/// <summary>
/// Jelly falls until the well is full. The child follows the lesson first, takes 0.4 s before each press, sees where a figure fits well,
/// and in one of eight cases puts it anywhere.
/// </summary>
sealed class FallingBlocks : WalkThrough
{
    const float Reaction = 0.4f;
    const int Whims = 8;

    int score;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.FALLING_BLOCKS;
    public override int Reward => score;

    protected override void Play(Child child)
    {
        // Read before the lesson, because the flag is cleared by the time the lesson is over. The
        // lesson's 11 stars are then left out of the final check but stay in the reward.
        var taught = TutorialController.IsNeedTutorial ? 11 : 0;
        child.PlayAlong(until: () => !TutorialController.IsNeedTutorial);
        var root = World.Scene!.Root;
        var (mover, counter) = (root.Get<Mover>()!, root.Get<Score>()!);
        child.Await(() => mover.Figure != null, "first figure");
        child.Expect(counter.TotalScore == taught, $"{counter.TotalScore} stars after the lesson, not {taught}");
        var (landed, bursts) = (0, 0);
        mover.Grid.OnDestroyedRows += rows => child.Do($"burst {++bursts}");
        while (mover.Figure is { } figure)
        {
            PutDown(child, mover, figure);
            if (++landed % 8 == 0) child.Do($"figure {landed}");
            // Waits for a different figure or the OK button, so that the same figure isn't handled
            // twice.
            child.Host.RunUntil(() => mover.Figure is { } next && next != figure || root.Find("OK") != null, 12);
        }
        score = counter.TotalScore;
        child.Expect(score - taught >= 5, $"{landed} figures have given no more than {score - taught}");
    }

    static void PutDown(Child child, Mover mover, Figure figure)
    {
        var (turns, column) = Wish(child, mover.Grid, figure);
        for (var i = 0; i < turns; i++) Press(child, "Rotate");
        // One press at a time towards the column, reading the position anew after each.
        while (mover.Figure == figure && figure.Position.X != column)
        {
            var before = figure.Position.X;
            Press(child, column < before ? "Left" : "Right");
            // The press moved nothing, so something blocks the way or the figure has landed;
            // without this the loop could press forever.
            if (figure.Position.X == before) break;
        }
        // Holding Down now would push the next figure, for which no place has been chosen.
        if (mover.Figure != figure) return;
        child.Wait(Reaction);
        var down = HeadlessHost.PlaceOf(child.Find("Down"));
        child.Host.Press(down);
        // Down stays pressed until the figure is replaced, for at most 12 s.
        for (var end = child.Now + 12; mover.Figure == figure && child.Now < end;) child.Host.Step();
        child.Host.Release(down);

        void Press(Child child, string button)
        {
            // Tested before and after the reaction time, since the figure may land during those
            // 0.4 s and the press would then hit its successor.
            if (mover.Figure != figure) return;
            child.Wait(Reaction);
            if (mover.Figure == figure) child.Host.Tap(HeadlessHost.PlaceOf(child.Find(button)));
        }
    }

    /// <summary>The column and turns for a figure that keep the blocks low and even, without holes.</summary>
    static (int Turns, int Column) Wish(Child child, GridHandler grid, Figure figure)
    {
        // Tries each column with each turn, one row below the figure's present height, and drops
        // those that don't fit there.
        var places = (from turns in Enumerable.Range(0, figure.Shape.IsTurning ? 4 : 1)
                      from column in Enumerable.Range(0, GridHandler.Width)
                      let high = new Cell(column, figure.Position.Y - 1)
                      where grid.IsFree(figure.CellsAt(high, turns))
                      select (turns, column, Cost: Cost(high, turns))).ToArray();
        // Nothing fits, so the figure goes down where it is.
        if (places.Length == 0) return (0, figure.Position.X);
        // Even a whim picks among the places that fit. On equal cost MinBy keeps the first, that
        // is, fewer turns and then the lower column.
        var wish = child.Pick(Whims) == 0 ? child.Pick(places) : places.MinBy(place => place.Cost);
        return (wish.turns, wish.column);

        // Lets the figure fall as far as it can, then rates the well as if it lay there. Lower is
        // better.
        float Cost(Cell place, int turns)
        {
            while (grid.IsFree(figure.CellsAt(place + Cell.Down, turns))) place += Cell.Down;
            HashSet<Cell> cells = [.. figure.CellsAt(place, turns)];
            bool IsTaken(int x, int y) => cells.Contains(new(x, y)) || grid.At(new(x, y)) != null;
            var columns = Enumerable.Range(0, GridHandler.Width);
            // A column's height is its topmost taken row plus one, or 0 if it is empty. With rows
            // 0 and 3 taken it is 4, and the two gaps below count as holes.
            var heights = columns.Select(x => Enumerable.Range(1, GridHandler.Height).LastOrDefault(y => IsTaken(x, y - 1))).ToArray();
            var holes = columns.Sum(x => Enumerable.Range(0, heights[x]).Count(y => !IsTaken(x, y)));
            var steps = columns.Skip(1).Sum(x => Math.Abs(heights[x] - heights[x - 1]));
            // Looks just at rows the figure touches, as no others can be completed by it.
            var full = cells.Select(cell => cell.Y).Distinct().Count(y => columns.All(x => IsTaken(x, y)));
            // Heights summing to 20, one hole, steps of 5 and one full row cost 10 + 0.7 + 1 - 4 =
            // 7.7.
            return heights.Sum() * 0.5f + holes * 0.7f + steps * 0.2f - full * 4;
        }
    }
}
