using Game.Reception.Salon;

namespace Game.Reception.Lessons;

/// <summary>A master welcomes the child that has just opened the cabinet, and then goes on with the day.</summary>
public sealed class TutorialMasterAction : Component
{
    const int Welcome = 3;
    const float Seconds = 3;

    /// <param name="delay">The seconds until the welcome.</param>
    public void HiAnimation(float delay) => this.Invoke(() =>
    {
        ExclamationPlayer.Play(ExclamationType.WELCOME, Welcome);
        Node.Require<MasterController>().Greet(Seconds);
    }, delay);
}
