using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game.MiniGames.Rewards.Daily;

enum RewardType { Diamonds = 0, CommonBall = 1, UncommonBall = 2, RareBall = 3 }

sealed record Reward(RewardType Type, int Number)
{
    /// <summary>The rarity of the ball; None for diamonds.</summary>
    public Rarity Ball => Type switch
    {
        RewardType.CommonBall => Rarity.Common,
        RewardType.UncommonBall => Rarity.Uncommon,
        RewardType.RareBall => Rarity.Rare,
        _ => Rarity.None,
    };

    public string Picture => Ball == Rarity.None ? "ui/counters/diamond" : "ui/balls/" + Ball.ToString().ToLowerInvariant();
}

/// <summary>The gifts of one day.</summary>
sealed record RewardData(int Day, Reward[] Rewards)
{
    const string File = "data/daily-rewards.json";

    static readonly JsonSerializerOptions format = new()
    {
        PropertyNameCaseInsensitive = true,
        Converters = { new JsonStringEnumConverter() }
    };

    static readonly Lazy<RewardData[]> all = new(() =>
        Check(Assets.ReadJson<RewardData[]>(File, [new(1, [new(RewardType.Diamonds, 10)])], format)));

    /// <summary>Returns the gifts of a day. After the last day of the table, it starts again at the first.</summary>
    public static Reward[] GetRewardsForDay(int day) => all.Value[(day - 1) % all.Value.Length].Rewards;

    internal static RewardData[] Check(RewardData[] days)
    {
        for (var i = 0; i < days.Length; i++)
            if (days[i].Day != i + 1)
                throw new InvalidDataException($"Wrong data in array: {File} has day {days[i].Day} in place {i + 1}.");
        return days;
    }
}
