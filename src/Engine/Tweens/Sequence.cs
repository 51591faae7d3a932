/*
 * Keeps its items sorted by start when they are placed, and plays them by seeking each to its own
 * local time. Play applies the curve to the whole sequence, compares the result with the last
 * position, and then walks the items forwards or, in reverse order, backwards. Two flags per item
 * remember what was entered and passed, so that a call is made once per pass. Forgetting, reviving
 * and killing are handed on to the tweens inside.
 */
namespace Engine.Tweens;

/// <summary>Tweens, calls and pauses, one after the other or together. It is a tween itself, so sequences can hold others.</summary>
public sealed class Sequence : Tween
{
    sealed class Item(Tween? tween, Action? call, double start, double length)
    {
        public readonly Tween? Tween = tween;
        public readonly Action? Call = call;
        public double Start = start, Length = length;
        public bool IsEntered, IsPassed;
    }

    readonly List<Item> items = [];
    double length, lastStart, now;

    public Sequence() => Curve = Easing.Of(Ease.Linear);

    private protected override double Length => length;

    /// <summary>Adds a tween that begins when all before it have ended.</summary>
    public Sequence Append(Tween tween) => Place(tween, null, length);

    /// <summary>Adds a tween that begins together with the one that was appended last.</summary>
    public Sequence Join(Tween tween) => Place(tween, null, lastStart);

    public Sequence Insert(float at, Tween tween) => Place(tween, null, at);

    /// <summary>
    /// Only moves the end. A Join right after it begins with the pause, not after it.
    /// </summary>
    public Sequence Pause(float seconds)
    {
        (lastStart, length) = (length, length + seconds);
        return this;
    }

    /// <summary>Adds a call, which is made each time the sequence passes this point forwards.</summary>
    public Sequence Call(Action action) => Place(null, action, length);

    public Sequence Call(float at, Action action) => Place(null, action, at);

    Sequence Place(Tween? tween, Action? call, double start)
    {
        if (tween is { Loops: Endless }) throw new ArgumentException("A sequence would never get past an endless tween.");
        var item = new Item(tween, call, start, tween?.Duration ?? 0);
        if (tween != null)
        {
            if (!items.Exists(other => other.Tween != null)) Home = tween.Home;
            tween.IsPart = true;
        }
        // Goes behind items with the same start, so these run in the order in which they were
        // added.
        var after = items.FindLastIndex(other => other.Start <= start);
        items.Insert(after + 1, item);
        // Calls and inserts count too: after Append of a 2-second tween and a Call, Join begins at
        // 2.
        lastStart = start;
        length = Math.Max(length, start + item.Length);
        return this;
    }

    private protected override void Begin() { }

    private protected override void Play(double since, bool quiet)
    {
        if (length > 0) since = Curve((float)(since / length)) * length;
        // Direction is judged after the curve, which may run back while time goes on. Staying in
        // place counts as forwards unless quiet, so that items at 0 run on a first play at 0.
        var forwards = since > now || (since == now && !quiet);
        now = since;
        if (forwards)
            for (var i = 0; i < items.Count && items[i].Start <= since + Tolerance && !WasKilled; i++) Forwards(items[i], quiet);
        else
            for (var i = items.Count - 1; i >= 0 && !WasKilled; i--) Backwards(items[i], quiet);
    }

    void Forwards(Item item, bool quiet)
    {
        if (item.IsPassed) return;
        item.IsEntered = true;
        // A call has length 0 and is passed at once, even when quiet, so it isn't made later in
        // the same pass.
        item.IsPassed = now >= item.Start + item.Length - Tolerance;
        if (item.Call != null && !quiet) Guard.Call(item.Call, "sequence");
        if (item.Tween is not { } tween) return;
        tween.Seek(item.IsPassed ? item.Length : now - item.Start, quiet);
        if (tween.Duration != item.Length) ChangeLength(item, tween.Duration);
    }

    void Backwards(Item item, bool quiet)
    {
        // Skips what was never reached or is still wholly behind. For an item from 1 to 3, going
        // back to 2 seeks it to 1; going back to 0.5 seeks it to 0 and clears both flags, so that
        // it can run again.
        if (!item.IsEntered || now >= item.Start + item.Length) return;
        item.IsPassed = false;
        item.IsEntered = now > item.Start;
        item.Tween?.Seek(Math.Max(0, now - item.Start), quiet || item.Length == 0);
    }

    /// <summary>Corrects the length of a tween by speed, which is only known when it begins, and moves everything after it along.</summary>
    void ChangeLength(Item item, double actual)
    {
        var change = actual - item.Length;
        var end = item.Start + item.Length;
        // If a tween from 0 to 2 turns out to last 3, an item at 2 moves to 3, but one at 1 stays.
        foreach (var other in items)
            if (other != item && other.Start >= end) other.Start += change;
        item.Length = actual;
        // The earlier answer used the old length; a tween that proved longer must go on playing.
        item.IsPassed = now >= item.Start + actual - Tolerance;
        length = items.Max(each => each.Start + each.Length);
    }

    private protected override void GoOnFromHere() => ForgetParts();

    internal override void Forget()
    {
        base.Forget();
        ForgetParts();
    }

    void ForgetParts()
    {
        // With the position at 0 and the flags cleared, the next pass enters each item and makes
        // its calls again.
        now = 0;
        foreach (var item in items)
        {
            (item.IsEntered, item.IsPassed) = (false, false);
            item.Tween?.Forget();
        }
    }

    private protected override void Revive()
    {
        base.Revive();
        foreach (var item in items) item.Tween?.Rewind();
    }

    private protected override void OnEnd()
    {
        foreach (var item in items) item.Tween?.Kill();
    }

    internal override void KillOf(Node node)
    {
        base.KillOf(node);
        foreach (var item in items) item.Tween?.KillOf(node);
    }
}
