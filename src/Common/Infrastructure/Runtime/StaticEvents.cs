using System.Reflection;

namespace Common.Infrastructure;

/// <summary>Nobody listens to a static event of the game beyond its run. So no class has to reset its events by hand.</summary>
static class StaticEvents
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Lazy<FieldInfo[]> all = new(() =>
    [
        .. from type in AwakeStatic.Programs.SelectMany(program => program.GetTypes())
           where !type.Name.StartsWith('<') && !type.ContainsGenericParameters // the compiler's own classes keep their lambdas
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
