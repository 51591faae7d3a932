/*
 * Plays a fixed sequence in which all theme icons come down and ring, the others fade and leave,
 * and the drawn one moves to the centre. Construct splits the icons into the drawn one and the
 * rest, so it has to run before Mission starts the Reveal coroutine. The icons' tweens aren't
 * awaited: the pauses in Reveal keep the steps in time, and they add up to 4.25 seconds before
 * End.
 */
using Game.MiniGames.Fashion.Show.Panels;
using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show.Missions;

/// <summary>Shows the six themes, of which one stays.</summary>
sealed class ShowSelectedCategoryMission(FashionCategoryIconsState categoryIconsState) : MissionBase
{
    FashionShowStateController states = null!;
    CategoryIcon taskIcon = null!;
    CategoryIcon[] otherIcons = [];

    [Quack]
    public void Construct(FashionShowStateController stateController, FashionCategory category)
    {
        states = stateController;
        // First throws if no icon has the drawn category, so the state must hold an icon for each
        // theme that can be drawn.
        taskIcon = categoryIconsState.categoryIcons.First(icon => icon.FashionCategory == category);
        otherIcons = [.. categoryIconsState.categoryIcons.Where(icon => icon != taskIcon)];
    }

    protected override void Mission()
    {
        states.SetState(FashionState.CategoryIcons);
        Run(Reveal());
    }

    IEnumerator Reveal()
    {
        AudioController.PlaySound("whoosh");
        foreach (var icon in categoryIconsState.categoryIcons) icon.Show(0.5f);
        yield return Wait.Seconds(0.5f);
        AudioController.PlaySound("show-ring");
        foreach (var icon in categoryIconsState.categoryIcons) icon.PlayRing();
        yield return Wait.Seconds(1.5f);
        foreach (var icon in categoryIconsState.categoryIcons) icon.StopRing();
        foreach (var icon in otherIcons) icon.PlayPulse();
        yield return Wait.Seconds(0.1f);
        foreach (var icon in otherIcons) icon.FadeColor();
        yield return Wait.Seconds(0.4f);
        foreach (var icon in otherIcons) icon.Hide(0.5f);
        // Half of the 0.5 seconds that hiding takes, so the drawn icon sets off while the others
        // are still leaving.
        yield return Wait.Seconds(0.25f);
        taskIcon.MoveToCenter(0.5f);
        // As long as the move to the centre. The stars below read the icon's position once, so a
        // shorter wait would place them off the centre.
        yield return Wait.Seconds(0.5f);
        AudioController.PlaySound("show-theme");
        Particles.Show(Effects.Stars, taskIcon.Node.WorldPosition, order: ShowDepth.Sign);
        taskIcon.PlayPulse();
        yield return Wait.Seconds(1);
        End();
    }
}
