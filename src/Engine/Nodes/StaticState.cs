using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Nodes;

/// <summary>
/// Gives every run of the game a fresh state, so that no class has to reset its own: when a run has ended, each static field holds again
/// what it held before the first run, and each static collection the same things. An object whose own fields change is not put back; make
/// it with <c>=> field ??= new()</c>, and the next run gets a new one. Caches that may stay have a <see cref="KeptAttribute"/>.
/// </summary>
[Kept("It remembers the state before the first run.")]
public static class StaticState
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly HashSet<Assembly> programs = [typeof(World).Assembly];
    static Action[]? putBack;

    /// <summary>Includes a program. It has to be called before the first run.</summary>
    public static void LookAfter(Assembly program) => programs.Add(program);

    /// <summary>
    /// The first call comes before the first run, and only remembers the fields. A player's game has one run and never calls this, so it
    /// starts as quickly as without it.
    /// </summary>
    internal static void PutBack()
    {
        if (putBack == null) putBack = Remember();
        else foreach (var field in putBack) field();
    }

    /// <summary>All static fields that can change during a run.</summary>
    static IEnumerable<FieldInfo> Fields() =>
        from type in programs.SelectMany(program => program.GetTypes())
        where !type.Name.StartsWith('<') // the compiler's own classes cache lambdas
            && !type.ContainsGenericParameters && !type.IsDefined(typeof(KeptAttribute))
        from field in type.GetFields(Static)
        where !field.IsLiteral && (!field.IsInitOnly || ThingsIn(field.FieldType) != null) && !field.IsDefined(typeof(KeptAttribute))
        select field;

    static Action[] Remember()
    {
        var fields = Fields().ToArray();
        foreach (var field in fields) RuntimeHelpers.RunClassConstructor(field.DeclaringType!.TypeHandle);
        return [.. fields.SelectMany(Remember)];
    }

    static IEnumerable<Action> Remember(FieldInfo field)
    {
        var value = field.GetValue(null);
        if (!field.IsInitOnly) yield return () => field.SetValue(null, value);
        if (value == null || ThingsIn(value.GetType()) is not { } thing) yield break;
        var remember = typeof(StaticState).GetMethod(nameof(RememberThings), Static)!.MakeGenericMethod(thing);
        yield return (Action)remember.Invoke(null, [value])!;
    }

    static Action RememberThings<T>(ICollection<T> things)
    {
        T[] before = [.. things];
        return () =>
        {
            lock (things)
            {
                if (things.SequenceEqual(before)) return; // worker threads may still be reading a table
                things.Clear();
                foreach (var thing in before) things.Add(thing);
            }
        };
    }

    /// <summary>What a collection that can grow holds; null for any other type.</summary>
    static Type? ThingsIn(Type type) => !type.IsGenericType || type.IsInterface || type.Namespace != "System.Collections.Generic" ? null
        : type.GetInterfaces().FirstOrDefault(each => each.IsGenericType && each.GetGenericTypeDefinition() == typeof(ICollection<>))
            ?.GetGenericArguments()[0];
}

/// <summary>Marks a static field, or a class with all its static fields, whose content stays for the next run of the game.</summary>
/// <param name="why">The reason why the next run can't be harmed by it.</param>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class KeptAttribute(string why) : Attribute
{
    public string Why => why;
}
