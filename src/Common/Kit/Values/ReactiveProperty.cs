/*
 * Compares each assigned value with the stored one and raises OnValueChanged only if they differ;
 * the starting value raises nothing.
 */
namespace Common.Kit.Values;

/// <summary>A value with an event for its changes.</summary>
public sealed class ReactiveProperty<T>(T value)
{
    public event Action<T>? OnValueChanged;

    public T Value
    {
        get;
        set
        {
            if (EqualityComparer<T>.Default.Equals(field, value)) return;
            // Stored before the event, so that handlers reading Value get the new one.
            field = value;
            OnValueChanged?.Invoke(value);
        }
    } = value;

    public static implicit operator T(ReactiveProperty<T> property) => property.Value;
}
