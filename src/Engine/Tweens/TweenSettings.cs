namespace Engine.Tweens;

/// <summary>Settings for every tween, in one sentence: <c>node.MoveTo(place, 0.5f).With(Ease.OutBack).After(1)</c>.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        public T With(Ease ease) => tween.With(Easing.Of(ease));

        /// <summary>Sets a custom curve, from 0 at 0 to 1 at 1.</summary>
        public T With(Func<float, float> curve)
        {
            tween.Curve = curve;
            return tween;
        }

        /// <summary>Delays the beginning. The delay counts once, not for each loop.</summary>
        public T After(float seconds)
        {
            tween.Delay = seconds;
            return tween;
        }

        /// <summary>Runs the tween that many times, or endlessly with -1.</summary>
        public T Loop(int times = -1, LoopMode mode = LoopMode.Restart)
        {
            (tween.Loops, tween.Mode) = (times < 0 ? Tween.Endless : Math.Max(1, times), mode);
            return tween;
        }

        /// <summary>Moves back and forth for ever, slower towards both ends.</summary>
        public T BackAndForth() => tween.With(Ease.InOutSine).Loop(mode: LoopMode.BackAndForth);

        /// <summary>Lets the tween go on in a pause, and at the same speed when game time is slow.</summary>
        public T InRealTime()
        {
            tween.IsRealTime = true;
            return tween;
        }

        /// <summary>
        /// Ends the tween silently when this node is destroyed. Tweens of a node's own values are bound to it from the start.
        /// </summary>
        public T BoundTo(Node node)
        {
            (tween.Owner, tween.Home) = (node, node.Scene?.Thread ?? tween.Home);
            return tween;
        }

        /// <summary>Called when the change begins, after its delay.</summary>
        public T OnStart(Action action)
        {
            tween.Started += action;
            return tween;
        }

        /// <summary>Called each time the value has changed.</summary>
        public T OnUpdate(Action action)
        {
            tween.Updated += action;
            return tween;
        }

        /// <summary>Called at the end of each run, the last one too.</summary>
        public T OnLoop(Action action)
        {
            tween.Looped += action;
            return tween;
        }

        /// <summary>Called when the tween has arrived; never for one that was killed.</summary>
        public T OnDone(Action action)
        {
            tween.Done += action;
            return tween;
        }
    }
}
