using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Ovra;

/// <summary>Small helpers of the framework. Everything random comes from <see cref="Chance"/>.</summary>
public static partial class Utils
{
    [GeneratedRegex("&#[^;]*;")]
    static partial Regex NumericReference { get; }

    public static bool RandomBool() => Chance.Value > 0.5f;

    public static T GetRandomElement<T>(IReadOnlyList<T> list) => Chance.Pick(list);

    /// <summary>A random element that fits the condition, or a random one if none does.</summary>
    public static T GetRandomElement<T>(IReadOnlyList<T> list, Func<T, bool> predicate) => list[GetRandomIndex(list, predicate)];

    public static int GetRandomIndex<T>(IReadOnlyList<T> list, Func<T, bool> predicate)
    {
        if (list is not { Count: > 0 }) throw new ArgumentException("Get Random Element from empty list");
        var start = Chance.Range(0, list.Count);
        for (var i = 0; i < list.Count; i++)
            if ((start + i) % list.Count is var at && predicate(list[at])) return at;
        return start;
    }

    /// <summary>The answer for a random child for which there is one.</summary>
    public static T? GetRandomElement<T>(Node container, Func<Node, T?> predicate)
    {
        var start = Chance.Range(0, container.Children.Count);
        return container.Children.Skip(start).Concat(container.Children.Take(start)).Select(predicate)
            .FirstOrDefault(found => found != null);
    }

    public static T GetRandomEnum<T>() where T : struct, Enum => Chance.Pick(Enum.GetValues<T>());

    public static void ShuffleThis<T>(this IList<T> list) => Chance.Shuffle(list);

    public static List<T> Shuffle<T>(List<T> list, bool create_copy = true)
    {
        var shuffled = create_copy ? CopyList(list) : list;
        shuffled.ShuffleThis();
        return shuffled;
    }

    public static T[] Shuffle<T>(T[] array, bool create_copy = true)
    {
        var shuffled = create_copy ? CopyArray(array) : array;
        shuffled.ShuffleThis();
        return shuffled;
    }

    public static T[] CopyArray<T>(T[] array) => [.. array];

    public static List<T> CopyList<T>(IEnumerable<T> list) => [.. list];

    /// <summary>Finds a member of an enum by its name, whatever the capitals, or by its number.</summary>
    public static T ToEnum<T>(string? value, T defaultValue = default) where T : struct, Enum =>
        Enum.TryParse<T>(value, ignoreCase: true, out var parsed) ? parsed : defaultValue;

    /// <summary>A list as text for the log: its length, then each element in a line of its own.</summary>
    public static string ConvertToString<T>(IReadOnlyCollection<T> arr) => $"Length = {arr.Count}\n{EnumerableToString(arr)}";

    public static string ConvertToString<TKey, TValue>(IReadOnlyDictionary<TKey, TValue> dic) =>
        $"Length = {dic.Count}\n{string.Concat(dic.Select(entry => $"{entry.Key}:\t{entry.Value}\n"))}";

    public static string EnumerableToString<T>(IEnumerable<T> sequence) =>
        string.Concat(sequence.Select((element, i) => $"{i}:\t{element}\n"));

    /// <summary>Removes numbered letters such as "&amp;#39;" from a page's text.</summary>
    public static string UnencodeHtml(string str) => NumericReference.Replace(str, "");

    /// <summary>The MD5 hash of a text, only for telling texts apart. It protects nothing.</summary>
    public static string Md5Sum(string strToEncrypt) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(strToEncrypt)));

    /// <summary>A random identifier of this copy of the game. It stays the same and says nothing about the player.</summary>
    public static string GetUID()
    {
        if (!Preferences.HasKey("UID"))
        {
            Preferences.SetString("UID", Guid.NewGuid().ToString());
            NextFrameCall.SavePrefs();
        }
        return Preferences.GetString("UID");
    }

    /// <summary>How wide the main camera's view is between two shapes: 0 at the narrower one, 1 at the wider.</summary>
    public static float GetAspectDelta(float min_aspect = 4 / 3f, float max_aspect = 16 / 9f)
    {
        if (Camera.Main == null) return 0;
        var (low, high) = (Math.Min(min_aspect, max_aspect), Math.Max(min_aspect, max_aspect));
        return low == high ? 1 : (Math.Clamp(Screen.Aspect, low, high) - low) / (high - low);
    }

    /// <summary>The speed that covers a distance in that many seconds; 0 for no time at all.</summary>
    public static float CalcMultiplier(float current, float target, float duration) =>
        duration == 0 ? 0 : MathF.Abs(target - current) / duration;

    public static float CalcMultiplier(Vector2 current, Vector2 target, float duration) =>
        duration == 0 ? 0 : Vector2.Distance(current, target) / duration;

    /// <summary>The length of an animation in seconds; 0 if the figure lacks it.</summary>
    public static float GetClipLength(Skeleton animator, string clipName)
    {
        if (animator.Data.Has(clipName, animator.View)) return animator.Data.Find(clipName, animator.View).Duration;
        Log.Error($"Animator [{animator.Node.Name}] have no clip with name: {clipName}");
        return 0;
    }

    /// <summary>
    /// The steps of a fade in real time. With <paramref name="toggle_object"/>, a node is switched on before it fades in, and off when it
    /// has faded out.
    /// </summary>
    public static IEnumerator FadeAction(AlphaGroup group, float target, float duration, Action? callback = null, bool toggle_object = true)
    {
        target = Math.Clamp(target, 0, 1);
        if (toggle_object && target > 0.99f) group.Node.Active = true;
        if (duration > 0) yield return group.FadeTo(target, duration).With(Ease.Linear).InRealTime();
        else group.Alpha = target;
        if (toggle_object && target < 0.01f) group.Node.Active = false;
        callback?.Invoke();
    }

    public static void SetCurrentTimeToPref(string prefKey)
    {
        Preferences.SetString(prefKey, WallClock.Now.ToBinary().ToString(CultureInfo.InvariantCulture));
        NextFrameCall.SavePrefs();
    }

    public static bool HasTimePassed(string prefKey, int days, bool defVal = true) =>
        HasTimePassed(prefKey, TimeSpan.FromDays(days), defVal);

    /// <summary>
    /// Whether this time has passed since the moment stored under a key; <paramref name="defVal"/> if there is none, or none that makes
    /// sense.
    /// </summary>
    public static bool HasTimePassed(string prefKey, TimeSpan delay, bool defVal = true)
    {
        if (!long.TryParse(Preferences.GetString(prefKey), CultureInfo.InvariantCulture, out var stored)) return defVal;
        try
        {
            return WallClock.Now > DateTime.FromBinary(stored) + delay;
        }
        catch (ArgumentException)
        {
            return defVal;
        }
    }

    public static void LogException(Exception e, string prefix = "") => CatchedException.Log(prefix, e);

    /// <summary>Calls an action and logs its failure with the place, so that a loop over other parts' code goes on.</summary>
    public static bool Try(Action action, string where)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception exception)
        {
            LogException(exception, where);
            return false;
        }
    }
}
