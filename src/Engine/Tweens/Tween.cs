using System.Runtime.CompilerServices;

namespace Engine.Tweens;

public enum LoopMode
{
    /// <summary>Each run begins at the start again.</summary>
    Restart,

    /// <summary>Every second run leads back. Each way takes the full duration.</summary>
    BackAndForth,

    /// <summary>Each run begins where the last one ended and goes as far again.</summary>
    AddUp,
}

/// <summary>
/// A change that takes time. It starts by itself, can be awaited in tasks and yielded in routines, and ends silently when its node is
/// destroyed. The value to start from is read when the change begins, after any delay.
/// </summary>
public abstract partial class Tween : IWait
{
    internal const int Endless = int.MaxValue;
    private protected const double Tolerance = 1e-5;

    TaskCompletionSource<bool>? awaited;
    double time;
    int run, frame = Time.Frame;
    bool hasBegun, isPaused, isListed = true;

    private protected Tween() => TweenRunner.Add(this);

    internal float Delay;
    internal int Loops = 1;
    internal LoopMode Mode;
    internal Func<float, float> Curve = Easing.Of(Ease.OutQuad);
    internal bool IsRealTime, IsPart;
    internal Node? Owner;
    internal MainThread? Home = SynchronizationContext.Current as MainThread;
    internal Action? Started, Updated, Looped, Done;

    public bool IsOver { get; private set; }

    /// <summary>True if the tween came to its end; false if it was killed, perhaps because something else took its place.</summary>
    public bool Arrived { get; private set; }

    /// <summary>The seconds from the start to the very end, with the delay and all loops; infinite for an endless tween.</summary>
    public double Duration => Loops == Endless ? double.PositiveInfinity : Delay + Length * Loops;

    internal bool WasKilled => IsOver && !Arrived;

    internal bool MustRun => isListed = !IsOver && !IsPart;

    /// <summary>The seconds of one run.</summary>
    private protected abstract double Length { get; }

    private protected int AddedRuns => Mode == LoopMode.AddUp ? run : 0;

    /// <summary>Ends the tween where it is. <see cref="Arrived"/> stays false, and <c>OnDone</c> is not called.</summary>
    public void Kill()
    {
        if (!IsOver) End(arrived: false);
    }

    /// <summary>Jumps to the end and makes all calls on the way. An endless tween ends with its present run.</summary>
    public void Complete()
    {
        if (IsOver) return;
        if (Loops == Endless) Loops = run + 1;
        Seek(Duration);
    }

    public void Pause() => isPaused = true;

    public void Resume() => isPaused = false;

    /// <summary>Sets everything back to the start and waits there for <see cref="Resume"/>.</summary>
    public void Rewind()
    {
        Revive();
        (time, run, frame, isPaused) = (0, 0, Time.Frame, true);
        if (hasBegun) Play(0, quiet: true);
        if (isListed || IsPart) return;
        isListed = true;
        TweenRunner.Add(this);
    }

    private protected virtual void Revive()
    {
        if (IsOver) awaited = null;
        (IsOver, Arrived) = (false, false);
    }

    public void Restart()
    {
        Rewind();
        Resume();
    }

    /// <summary>A task that ends with the tween, unless that is endless. Its result is <see cref="Arrived"/>.</summary>
    public Task<bool> AsTask() => MainThread.EndHere(Outcome());

    Task<bool> Outcome()
    {
        if (IsOver) return Task.FromResult(Arrived);
        awaited ??= new(TaskCreationOptions.RunContinuationsAsynchronously);
        return awaited.Task;
    }

    public TaskAwaiter<bool> GetAwaiter() => Outcome().GetAwaiter();

    internal void Advance()
    {
        if (IsOver || IsPart || frame == Time.Frame) return;
        if (IsOrphan) Kill();
        else if (!isPaused) Seek(time + (IsRealTime ? Time.RealDelta : Time.Delta));
    }

    bool IsOrphan => Owner != null ? !Owner.IsAlive : Home is { IsGone: true };

    /// <summary>Goes to a moment between start and end, forwards or backwards.</summary>
    /// <param name="quiet">Whether the callbacks are left out, for a jump between two runs of the sequence around this tween.</param>
    internal void Seek(double to, bool quiet = false)
    {
        if (WasKilled) return;
        if (IsOrphan)
        {
            Kill();
            return;
        }
        try
        {
            Move(to, quiet);
        }
        catch (Exception exception)
        {
            Guard.Report(exception, Owner == null ? "tween" : $"tween of \"{Owner}\"");
            Kill();
        }
    }

    void Move(double to, bool quiet)
    {
        var forwards = to >= time;
        time = to;
        if (!hasBegun)
        {
            if (to < Delay) return;
            Begin();
            hasBegun = true;
            if (!quiet) Call(Started);
        }
        if (to >= Duration - Tolerance) time = to = Duration;
        var since = Math.Max(0, to - Delay);
        var next = Length > 0 ? (int)Math.Min(since / Length, Loops - 1) : Loops == Endless ? run : Loops - 1;
        while (run != next && !WasKilled) ChangeRun(run < next ? 1 : -1, quiet);
        Play(Place(Math.Min(since - run * Length, Length)), quiet);
        if (quiet || WasKilled || time != to) return;
        Call(Updated);
        if (!forwards || to < Duration || WasKilled || time != to) return;
        Call(Looped);
        End(arrived: true);
    }

    void ChangeRun(int step, bool quiet)
    {
        Play(Place(step > 0 ? Length : 0), quiet);
        run += step;
        if (Mode == LoopMode.Restart) Play(step > 0 ? 0 : Length, quiet: true);
        if (Mode == LoopMode.AddUp) GoOnFromHere();
        if (!quiet && step > 0) Call(Looped);
    }

    double Place(double since) => Mode == LoopMode.BackAndForth && run % 2 == 1 ? Length - since : since;

    void End(bool arrived)
    {
        (IsOver, Arrived) = (true, arrived);
        OnEnd();
        awaited?.TrySetResult(arrived);
        if (arrived) Call(Done);
    }

    static void Call(Action? action)
    {
        if (action != null) Guard.Call(action, "tween");
    }

    /// <summary>Reads the value to start from.</summary>
    private protected abstract void Begin();

    /// <summary>Shows the state at so many seconds after the beginning of a run.</summary>
    private protected abstract void Play(double since, bool quiet);

    private protected virtual void GoOnFromHere() { }

    private protected virtual void OnEnd() { }

    /// <summary>Has the next beginning read the value to start from anew.</summary>
    internal virtual void Forget() => (hasBegun, time, run) = (false, 0, 0);

    internal virtual void KillOf(Node node)
    {
        if (Owner == node) Kill();
    }
}
