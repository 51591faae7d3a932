/*
 * Swaps the action panel for the scents on entry, sets the chosen scent on the chair in Release,
 * and brings the action panel back two seconds later.
 */
using Game.MiniGames.Garden.Massage.Panels;

namespace Game.MiniGames.Garden.Massage.States;

/// <summary>Lets the child pick a scent, and see it rise for two seconds.</summary>
sealed class ChairActionStateAroma(Chair chair, PanelController panels) : ChairActionState(chair, panels)
{
    const float Seconds = 2;

    /// <summary>
    /// Attached once and kept between uses; attaching on each entry would release a scent several
    /// times.
    /// </summary>
    protected override void Initialize() => Panels.SelectAromaPanel.OnSelectAroma += Release;

    public override void Deinitialize() => Panels.SelectAromaPanel.OnSelectAroma -= Release;

    protected override void EnterChairState()
    {
        Panels.SelectAromaPanel.Show();
        Panels.ActionChairPanel.Hide();
    }

    void Release(Aroma aroma)
    {
        Chair.SetAromaParticle(aroma);
        Panels.SelectAromaPanel.Hide();
        // Runs the exit code without leaving the state, so that code must bear running again on
        // the real exit.
        Chair.Invoke(ExitChairState, Seconds);
    }

    protected override void ExitChairState()
    {
        Panels.SelectAromaPanel.Hide();
        Panels.ActionChairPanel.Show();
    }
}
