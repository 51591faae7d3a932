using System.Reflection;

namespace Common.Infrastructure;

/// <summary>Clears all static events of the game when a run ends, so that no class has to do it by hand.</summary>
static class StaticEvents
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Lazy<FieldInfo[]> all = new(() =>
    [
        .. from type in AwakeStatic.Programs.SelectMany(program => program.GetTypes())
           // Skips the compiler's own classes, which hold cached lambdas.
           where !type.Name.StartsWith('<') && !type.ContainsGenericParameters
           from field in type.GetFields(Static)
           where !field.IsInitOnly && IsEvent(field.FieldType)
           select field,
    ]);

    public static void ForgetListeners()
    {
        foreach (var field in all.Value) field.SetValue(null, null);
    }

    static bool IsEvent(Type type) =>
        type.IsSubclassOf(typeof(Delegate)) || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(SafeEvent<>);
}
