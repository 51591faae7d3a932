namespace Game.MiniGames.Arcade.HealthyBar;

enum Animations { happy = 0, fine = 1, finish = 2 }

/// <summary>The guest at the bar, who looks on and is pleased with everything that goes right, and when she is touched.</summary>
sealed class DollHealtyBarAnimations(Skeleton doll) : Component, IPointerDown, IToy
{
    const string Idle = "sit_idle_0", Talk = "seated_talk", Final = "seated_happy_1";

    static readonly string[] fine = ["seated_happy_0", "seated_happy_1", "seated_happy_3"],
        sounds = ["ex_delight_0", "ex_pleasure_3", "ex_thoughtful_2"];

    Routine? temporary;

    protected override void OnStart() => PlayIdleAnimation();

    public void SetAnimation(Animations reaction)
    {
        if (reaction == Animations.finish) PlayFinalAnimation();
        else PlayFineAnimation();
    }

    public void PlayIdleAnimation()
    {
        doll.Clear(0, mix: 1);
        doll.Play(1, Idle, loop: true, mix: 1);
    }

    public void PlayFineAnimation()
    {
        AudioController.PlaySound(Chance.Pick(sounds), StreamGroup.VOICE);
        PlayTemporaryAnimation(Chance.Pick(fine));
    }

    void IPointerDown.OnPointerDown(PointerEvent e) => PlayFineAnimation();

    public void PlayFinalAnimation()
    {
        temporary?.Stop();
        doll.Play(1, Final, loop: false);
        doll.Queue(1, Idle, loop: true);
    }

    /// <summary>Shows a reaction for a moment, in place of a running one.</summary>
    public void PlayTemporaryAnimation(string name)
    {
        temporary?.Stop();
        temporary = Run(React(name));
    }

    IEnumerator React(string name)
    {
        doll.Play(0, Talk, loop: false);
        doll.Play(1, name, loop: false);
        yield return Wait.Seconds(0.75f);
        PlayIdleAnimation();
    }
}
