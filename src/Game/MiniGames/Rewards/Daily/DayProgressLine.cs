namespace Game.MiniGames.Rewards.Daily;

/// <summary>The line from day to day under the balloons. It is filled up to the last day that was opened, where the ruby lies.</summary>
sealed class DayProgressLine : Component
{
    public const float Step = 130;
    const float Height = 40;

    Node ruby = null!;
    Node[] daySlots = null!;

    /// <param name="first">The place of the first day.</param>
    public static DayProgressLine AddTo(Node content, Vector2 first)
    {
        var line = content.AddFrame("Way", first, at: At.Left).Node;
        Image Slot(string name, int day)
        {
            var slot = line.AddImage(DailyRewardScene.Art["line-" + name], new((2 * day + 1) * Step, 0), new(2 * Step + 10, Height),
                name: name + day);
            slot.TakesTouches = false;
            return slot;
        }
        for (var day = 0; day < RewardPanelsController.Days - 1; day++) Slot("empty", day);
        Node[] slots = [.. Enumerable.Range(0, RewardPanelsController.Days - 1).Select(day => Slot("full", day).Node)];
        var ruby = line.AddImage(DailyRewardScene.Art["ruby"], name: "Ruby");
        ruby.TakesTouches = false;
        return line.Add(new DayProgressLine { ruby = ruby.Node, daySlots = slots });
    }

    public void SetPositionForDay(int day)
    {
        day %= RewardPanelsController.Days;
        var place = day >= 2 ? Step * (2 * day - 2) : 0;
        ruby.MoveLocalTo(ruby.Position with { X = place }, 0.5f).With(Ease.InOutSine);
        for (var i = 0; i < daySlots.Length; i++) daySlots[i].Active = day >= 2 && i <= day - 2;
    }
}
