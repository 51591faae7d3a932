namespace Ovra;

/// <summary>Runs a routine and the routines that it yields. If one fails, the error is logged and only this one ends.</summary>
public sealed class SafeSteps : IEnumerator
{
    readonly Stack<IEnumerator> steps = new();
    readonly string where;

    public SafeSteps(Func<IEnumerator?> begin, string where)
    {
        this.where = where;
        Utils.Try(() => Push(begin()), where);
    }

    public object? Current { get; private set; }

    public bool MoveNext()
    {
        while (steps.TryPeek(out var step))
        {
            var goesOn = false;
            if (!Utils.Try(() => goesOn = step.MoveNext(), where) || !goesOn) steps.Pop();
            else if (step.Current is IEnumerator inner) steps.Push(inner);
            else
            {
                Current = step.Current;
                return true;
            }
        }
        return false;
    }

    void Push(IEnumerator? step)
    {
        if (step != null) steps.Push(step);
    }

    public void Reset() => throw new NotSupportedException();
}
