using Game.MiniGames.Pool.Sauna.Tools;
using Game.MiniGames.Pool.Sauna.Wishes;

namespace Walks.Pool;

/// <summary>
/// An hour in the sauna. The child reads three kinds of wishes in the doll's face and cloud, and meets each of them at least once.
/// </summary>
sealed class Sauna : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_3;
    public override CabinetType Entry => CabinetType.SAUNA;
    public override int Reward => 20;

    protected override void Play(Child child)
    {
        var wishes = World.Scene!.Root.GetBelow<TaskManager>()!;
        Refresh(child);
        var kinds = new HashSet<Type>();
        for (var met = 0; kinds.Count < 3; met++)
        {
            child.Expect(met < 30, "the doll wishes for the same again and again");
            child.Await(() => wishes.CurrentTask != null, "wish");
            var wish = wishes.CurrentTask!;
            child.Do($"reading a wish: {wish.GetType().Name}");
            child.Wait(1.2f);
            switch (wish)
            {
                case IncreaseTemperatureTask: Heat(child, () => wishes.CurrentTask != wish); break;
                case DecreaseTemperatureTask: Cool(child); break;
                default: Scent(child, Path.GetFileName(wish.EmojiReaction.Sprites[0].Name), () => wishes.CurrentTask != wish); break;
            }
            child.Await(() => wishes.CurrentTask == null, $"joy about {wish.GetType().Name}", seconds: 3);
            kinds.Add(wish.GetType());
            child.Wait(1.5f);
        }
        child.Tap("Complete");
    }

    /// <summary>Cools the doll with a wet towel, before the first wish comes. A tap sends it to the bucket.</summary>
    static void Refresh(Child child)
    {
        child.Tap("Towel");
        child.Wait(2.5f);
        child.Expect(child.Find("Towel").Require<Towel>().IsWet, "the towel is dry");
        child.Drag(child.Find("Towel"), child.Find("ZoneAvatar"));
        child.Wait(1);
    }

    /// <summary>Heats with water and stones in turn.</summary>
    static void Heat(Child child, Func<bool> isWarm)
    {
        for (var turn = 0; !isWarm(); turn++)
        {
            child.Expect(turn < 8, "the cabin doesn't get warm");
            if (turn % 2 == 0)
            {
                child.Drag(child.Find("ladle"), child.Find("ZoneWaterBucket"));
                child.Wait(1.8f);
                child.Drag(child.Find("ladle"), child.Find("ZoneBake"));
            }
            else child.Drag(child.Find("stone"), child.Find("ZoneBake"));
            child.Wait(2.2f);
        }
    }

    static void Cool(Child child)
    {
        child.Tap("FanSwitch");
        child.Wait(1);
        child.PutAway("FanSwitch");
    }

    /// <summary>Adds a scent: first from another bottle, because the child likes its colour, then from the one in the cloud.</summary>
    static void Scent(Child child, string wished, Func<bool> isMet)
    {
        Pour(wished == "oil-mint" ? "oil-rose" : "oil-mint");
        child.Expect(!isMet(), "any scent will do");
        Pour(wished);

        void Pour(string oil)
        {
            child.Drag(child.Find(oil), child.Find("ZoneBake"));
            child.Wait(2.4f);
        }
    }
}
