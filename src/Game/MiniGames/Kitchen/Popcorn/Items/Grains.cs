namespace Game.MiniGames.Kitchen.Popcorn.Items;

static class Grains
{
    /// <summary>Removes this many random elements from the list, or as many as there are, and returns them.</summary>
    public static List<T> TakeRandom<T>(this List<T> all, int count)
    {
        var taken = new List<T>();
        while (taken.Count < count && all.Count > 0)
        {
            var one = Chance.Pick(all);
            all.Remove(one);
            taken.Add(one);
        }
        return taken;
    }
}
