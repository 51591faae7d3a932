/*
 * Offers two calls that do nothing; TweenRunner moves the tweens on.
 */
namespace Engine.Tweens;

static class Tweens
{
    public static void Advance() { }

    public static void Reset() { }
}
