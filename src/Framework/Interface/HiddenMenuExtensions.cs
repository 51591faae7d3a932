using System.Reflection;

namespace Ovra;

/// <summary>Everything that other parts of the program add to the hidden menu: see <see cref="HiddenMenuExtensionAttribute"/>.</summary>
public sealed class HiddenMenuExtensions
{
    /// <summary>All marked methods of the framework and of the game's own assemblies, sorted by priority.</summary>
    readonly List<(HiddenMenuExtension Type, MethodInfo Method)> all =
    [
        .. from assembly in AwakeStatic.Programs.Append(typeof(HiddenMenuExtensions).Assembly).Distinct()
           from owner in assembly.GetExportedTypes()
           from method in owner.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
           let mark = method.GetCustomAttribute<HiddenMenuExtensionAttribute>()
           where mark != null
           orderby mark.priority descending
           select (mark.type, method),
    ];

    /// <summary>Calls each method of one kind. One that fails is logged, and the others are still called.</summary>
    /// <param name="arguments">Makes the arguments anew for each method; it gets the number of methods that have succeeded before.</param>
    /// <returns>How many succeeded.</returns>
    public int Attach(HiddenMenuExtension type, Func<int, object[]> arguments, Action<object?>? succeeded = null)
    {
        var count = 0;
        foreach (var (_, method) in all.Where(extension => extension.Type == type))
        {
            try
            {
                var result = method.Invoke(null, arguments(count));
                count++;
                succeeded?.Invoke(result);
            }
            catch (Exception exception)
            {
                Utils.LogException(exception.InnerException ?? exception,
                    $"Hidden menu attach {type} extension failed. Target: {method.DeclaringType}.{method.Name}");
            }
        }
        return count;
    }

    public int Attach(HiddenMenuExtension type, params object[] arguments) => Attach(type, _ => arguments);
}
