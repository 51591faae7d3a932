/*
 * Runs through the chosen floors and tries each kind of errand with each place or thing that it
 * suits. Every errand gets a fresh Errand with its own number as seed, and is named by that number
 * and a text that --only can match. Do carries it out, collects the outcome and prints it at once
 * if it went wrong. At the end Tell sums up all outcomes by floor, by starting point and by kind
 * of fault.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Walks.Carrying;

namespace Bench;

/// <summary>
/// Measures how often a small child with a shaky hand fails to bring a doll to a place, or a thing to the doll that wishes for it, from
/// everywhere to every place of every floor; and to lift a busy doll, to put one down beside a place, and to pull the room along.
/// </summary>
static class Errands
{
    const float MostDrift = 30;

    public const string Help = "bench --errands [--seed N] [--floor SCENE] [--rounds N] [--date YYYY-MM-DD] [--only TEXT] [--pictures FOLDER]";

    static readonly From[] dolls = [From.Floor, From.FarAway, From.Seat, From.Row];

    public static bool Run(string[] args)
    {
        // Options come as pairs of name and value: a single last argument is dropped, and a name
        // given twice throws.
        var options = Enumerable.Range(0, args.Length / 2).ToDictionary(i => args[2 * i], i => args[2 * i + 1]);
        var seed = int.Parse(options.GetValueOrDefault("--seed", "1"), CultureInfo.InvariantCulture);
        var rounds = int.Parse(options.GetValueOrDefault("--rounds", "1"), CultureInfo.InvariantCulture);
        // A given date means noon of that day; without one the errands get null.
        DateTime? day = options.TryGetValue("--date", out var date)
            ? DateTime.Parse(date, CultureInfo.InvariantCulture).AddHours(12) : null;
        var (only, pictures) = (options.GetValueOrDefault("--only", ""), options.GetValueOrDefault("--pictures"));
        if (pictures != null) Directory.CreateDirectory(pictures);
        Log.Output = _ => { };
        var outcomes = new List<Outcome>();
        var end = options.GetValueOrDefault("--floor", "");
        // Without --floor the ending is empty, which fits every name.
        foreach (var floor in SceneFloors.All.Where(floor => floor.ToString().EndsWith(end, StringComparison.Ordinal)))
        {
            // Nothing is carried out with this errand; it only serves to read the floor's places
            // and things. The deeds below get mere indexes into these lists, so each later errand
            // on the floor has to find them in the same order.
            _ = new Errand(floor, seed, day);
            string[] places = [.. Errand.Places.Select(Errand.NameOf)], things = [.. Errand.Things.Select(thing => thing.Node.Name)];
            bool[] delights = [.. Errand.Places.Select(Errand.IsWishedFor)], hasFloor = [.. Errand.Places.Select(Errand.HasFloorBeside)];
            for (var round = 0; round < rounds; round++)
            {
                for (var i = 0; i < places.Length; i++)
                    foreach (var from in floor == Scenes.ReceptionFloor_3 ? [.. dolls, From.Water] : dolls)
                        Do($"{from} {places[i]}", errand => errand.BringDoll(from, i));
                for (var i = 0; i < things.Length; i++) Do($"{From.Shelf} {things[i]}", errand => errand.BringThing(i));
                for (var i = 0; i < places.Length; i++)
                {
                    if (delights[i]) Do($"{From.Pastime} {places[i]}", errand => errand.LiftFromPlace(i));
                    if (hasFloor[i]) Do($"{From.Beside} {places[i]}", errand => errand.PutBeside(i));
                }
                for (var i = 0; i < things.Length; i++)
                {
                    Do($"{From.Pastime} {things[i]}", errand => errand.LiftWithThing(i));
                    Do($"{From.Swipe} {things[i]}", errand => errand.SwipeBeside(i));
                }
            }

            void Do(string name, Func<Errand, Outcome> deed)
            {
                // Counts before the filter, so that skipped errands use up numbers too. With the
                // same seed, floors and rounds, --only "^17 " therefore repeats just the errand
                // that was printed as 17.
                var number = seed++;
                if (!Regex.IsMatch($"{number} {name}", only)) return;
                var errand = new Errand(floor, number, day);
                // This picture is saved for good errands as well, the one below only for those
                // that are printed.
                if (pictures != null) errand.LetsGo += () => errand.Host.Save(Path.Combine(pictures, $"{number}-held.png"));
                var outcome = deed(errand);
                outcomes.Add(outcome);
                // A drift of exactly 30 still passes. A larger one is printed, but without a fault
                // it doesn't count as failed in the shares.
                if (outcome.Fault == null && outcome.Drift <= MostDrift) return;
                Console.WriteLine($"{number}: {outcome}");
                if (pictures != null) errand.Host.Save(Path.Combine(pictures, $"{number}.png"));
            }
        }
        Tell(outcomes);
        return true;
    }

    static void Tell(List<Outcome> outcomes)
    {
        TellShares(outcome => $"{outcome.Floor} from {outcome.From}");
        TellShares(outcome => $"from {outcome.From}");
        var faults = outcomes.Where(outcome => outcome.Fault != null).GroupBy(outcome => KindOf(outcome.Fault!));
        foreach (var kind in faults.OrderByDescending(kind => kind.Count())) Console.WriteLine($"  {kind.Count(),4} {kind.Key}");
        Console.WriteLine($"all: {Share(outcomes)}; the room drifted away after {outcomes.Count(outcome => outcome.Drift > MostDrift)}");

        void TellShares(Func<Outcome, string> name)
        {
            foreach (var group in outcomes.GroupBy(name)) Console.WriteLine($"{group.Key}: {Share(group)}");
        }
    }

    /// <summary>The fault without the name of the place or thing that was taken instead.</summary>
    static string KindOf(string fault) => fault.Split(' ')[0] is var verb and ("took" or "is") ? verb + " another" : fault;

    static string Share(IEnumerable<Outcome> outcomes)
    {
        var (all, failed) = (outcomes.Count(), outcomes.Count(outcome => outcome.Fault != null));
        // 3 failures of 40 give 7.5 %. The float comes first, so that the division keeps its
        // fraction; with no outcomes at all it yields NaN and doesn't throw.
        return FormattableString.Invariant($"{failed} of {all} failed, {100f * failed / all:0.0} %");
    }
}
