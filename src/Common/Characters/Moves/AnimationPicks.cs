namespace Common.Characters.Moves;

/// <summary>What the drivers of dolls' animations share. Only the first track is used.</summary>
static class AnimationPicks
{
    extension(Skeleton doll)
    {
        /// <summary>The name of the animation that plays; empty while none does.</summary>
        public string Current => doll.Playing()?.Animation ?? "";

        public void PlayUnlessCurrent(string animation, bool loop = true)
        {
            if (doll.Current != animation) doll.Play(animation, loop);
        }

        /// <summary>Plays one animation once, then the other for good. If the first plays already, the other follows at once.</summary>
        public IEnumerator PlayThen(string once, string then)
        {
            if (doll.Current != once) yield return Wait.Seconds(doll.Play(once, loop: false).Duration);
            doll.Play(then, loop: true);
        }
    }
}
