using System.Reflection;
using Game;
using Walks;

namespace Tests.Game;

/// <summary>A run of the game never depends on an earlier one in the same program.</summary>
public class StaticStateTests
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Assembly[] programs =
        [typeof(World).Assembly, typeof(EmptyScene).Assembly, typeof(Scenes).Assembly, typeof(Launch).Assembly];

    [Fact]
    public void Static_fields_hold_after_a_run_what_they_held_before_it()
    {
        World.EndRun();
        var before = Held();
        var walk = WalkThrough.Of("soda");
        Assert.True(walk.Run(walk.Begin()).IsGood);
        var host = new HeadlessHost();
        foreach (var scene in (Scenes[])[Scenes.MainMenu, Scenes.Barber, Scenes.FashionShow]) host.Start(scene.ToString()).Run(3);
        World.EndRun();
        var left = Held().Where(field => before.GetValueOrDefault(field.Key) != field.Value)
            .Select(field => $"{field.Key}: {before.GetValueOrDefault(field.Key)} became {field.Value}");
        Assert.Empty(left);
    }

    /// <summary>All values that can be reached from static fields, but for caches.</summary>
    static Dictionary<string, string> Held()
    {
        Dictionary<string, string> held = [];
        HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        var fields = from type in programs.SelectMany(program => program.GetTypes())
                     from holder in type.BaseType is { IsConstructedGenericType: true } generic ? (Type[])[type, generic] : [type]
                     where !holder.Name.StartsWith('<') && !holder.ContainsGenericParameters && !holder.IsDefined(typeof(KeptAttribute))
                     from field in holder.GetFields(Static)
                     where !field.IsLiteral && !field.IsDefined(typeof(KeptAttribute))
                     select field;
        foreach (var field in fields.Distinct()) Read($"{field.DeclaringType}.{field.Name}", field.GetValue(null));
        return held;

        void Read(string path, object? value)
        {
            var type = value?.GetType();
            if (value is null or string or Enum or Type or Delegate || type!.IsPrimitive) held[path] = $"{value ?? "nothing"}";
            else if (value is Node or Component or Scene) held[path] = $"a {type.Name} of the run";
            else if (value is IEnumerable things && type.Namespace?.StartsWith("System") != false)
            {
                var number = 0;
                foreach (var thing in things) Read($"{path}[{number++}]", thing);
                held[path] = $"{number} things";
            }
            else if (type.IsValueType || seen.Add(value))
                for (var part = type; part != null && (programs.Contains(part.Assembly) || part.IsValueType); part = part.BaseType)
                    foreach (var field in part.GetFields(Own)) Read($"{path}.{field.Name}", field.GetValue(value));
        }
    }
}
