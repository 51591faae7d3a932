using System.Reflection;

namespace Common.Infrastructure;

/// <summary>Gives objects the services that they ask for.</summary>
public static class QuackUtils
{
    /// <summary>Calls every marked method of the object. A service that no container holds is passed as null.</summary>
    public static void Inject(object targetObject)
    {
        foreach (var method in MarkedMethods(targetObject.GetType()).ToList())
        {
            var identifier = method.GetCustomAttribute<Quack>(inherit: false)!.Identifier;
            var arguments = method.GetParameters().Select(parameter => Find(parameter.ParameterType, identifier, targetObject)).ToArray();
            method.Invoke(targetObject, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
    }

    public static bool IsContainInjectionMethods(object targetObject) => MarkedMethods(targetObject.GetType()).Any();

    /// <summary>Gives a component its services; needed for components that are created while the scene runs.</summary>
    public static void Quack(this Component component) => Inject(component);

    static IEnumerable<MethodInfo> MarkedMethods(Type? type)
    {
        for (; type != null && type != typeof(object); type = type.BaseType)
            foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
                if (method.IsDefined(typeof(Quack), inherit: false)) yield return method;
    }

    static object? Find(Type kind, object? identifier, object receiver) =>
        ContextBase.Containers.SelectMany(container => container.Bindings)
            .FirstOrDefault(binding => Equals(binding.Identifier, identifier) && Fits(binding, kind, receiver))?.Service;

    /// <summary>
    /// Whether a service can be passed for a parameter: an interface accepts whatever implements it, an abstract class its direct heirs,
    /// any other class only itself.
    /// </summary>
    static bool Fits(Binding binding, Type kind, object receiver)
    {
        var service = binding.Service.GetType();
        if (kind.IsInterface) return kind.IsAssignableFrom(service);
        return (kind.IsAbstract ? service.BaseType : service) == kind && binding.IsFor(receiver);
    }
}
