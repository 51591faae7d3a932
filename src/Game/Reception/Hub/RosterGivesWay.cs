using Game.Reception.Hub.QuickEntry;
using Game.Reception.Indicators;

namespace Game.Reception.Hub;

/// <summary>Closes the row of dolls when something else needs its place, or the whole view.</summary>
public sealed class RosterGivesWay(TestShowButton panel) : Component
{
    protected override void OnEnable()
    {
        PersonsAvatarButtonsController.OnShowButtons += panel.Hide;
        BallsIndication.OnPressedAnyBall += panel.Hide;
    }

    protected override void OnDisable()
    {
        PersonsAvatarButtonsController.OnShowButtons -= panel.Hide;
        BallsIndication.OnPressedAnyBall -= panel.Hide;
    }
}
