using Walks;

namespace Tests.Game;

/// <summary>Starts a feast in a run that has begun on a usual day.</summary>
static class Feasts
{
    public static void Begin(Event feast)
    {
        WallClock.GoTo(feast switch
        {
            Event.Easter => new(2028, 4, 15),
            Event.Summer => new(2028, 7, 15),
            Event.Halloween => new(2027, 10, 25),
            Event.WinterHolidays => new(2027, 12, 20),
            _ => new(2027, 9, 10),
        });
        if (EventsDataProvider.IsLoaded) EventsDataProvider.Restart();
        else Player.FinishStartUp();
    }
}
