using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Nodes;

/// <summary>A field of a copied component, and how it is copied.</summary>
sealed record CopiedField(FieldInfo Info, bool IsSetting, bool LeadsOn)
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Kept("What a class overrides or declares never changes.")]
    static readonly Dictionary<Type, CopiedField[]> known = [];
    [Kept("What a class overrides or declares never changes.")]
    static readonly Dictionary<Type, bool> leadingOn = [];
    static readonly MethodInfo holdsReferences = typeof(RuntimeHelpers).GetMethod(nameof(RuntimeHelpers.IsReferenceOrContainsReferences))!;

    public static CopiedField[] Of(Type type)
    {
        if (known.TryGetValue(type, out var fields)) return fields;
        var all = new List<CopiedField>();
        for (var level = type; level != null && level != typeof(Component); level = level.BaseType)
            all.AddRange(level.GetFields(Own)
                .Select(field => new CopiedField(field, field.IsPublic || IsBehindSetter(field), IsLeadingOn(field.FieldType))));
        return known[type] = [.. all];
    }

    static bool IsBehindSetter(FieldInfo field) =>
        field.Name.StartsWith('<') && field.Name.IndexOf('>') is var end and > 0
        && field.DeclaringType!.GetProperty(field.Name[1..end], Own)?.CanWrite == true;

    /// <summary>
    /// True if the value was made by the constructor for this component alone, or is disposed by its owner. The copy then keeps its own.
    /// </summary>
    public bool IsOwn(object? original, object? fresh) =>
        !IsSetting && ((Info.IsInitOnly && fresh != null && !IsCollection(original)) || original is IDisposable and not Picture);

    static bool IsCollection(object? value) => value is Array || (value != null && ItemOf(value.GetType()) != null);

    /// <summary>The type of the items of a usual collection; null for every other type.</summary>
    public static Type? ItemOf(Type type) => type.Namespace != "System.Collections.Generic" ? null
        : type.GetInterfaces().FirstOrDefault(one => one.IsGenericType
            && one.GetGenericTypeDefinition() == typeof(IEnumerable<>))?.GenericTypeArguments[0];

    public static bool IsClosureOrRecord(Type type) => type.Name.Contains("DisplayClass") || type.GetMethod("<Clone>$") != null;

    /// <summary>Whether values of this type can hold references to other objects.</summary>
    public static bool IsLeadingOn(Type type)
    {
        if (!type.IsValueType) return type != typeof(string);
        if (!leadingOn.TryGetValue(type, out var leads))
            leadingOn[type] = leads = (bool)holdsReferences.MakeGenericMethod(type).Invoke(null, null)!;
        return leads;
    }
}
