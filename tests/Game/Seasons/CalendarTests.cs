using System.Text.Json.Nodes;
using Tests.Engine.Storage;

namespace Tests.Game.Seasons;

public class CalendarTests
{
    /// <summary>The feasts come every year, and each lasts to the end of its last day.</summary>
    [Theory]
    [InlineData("2027-03-13", Event.None), InlineData("2027-03-14", Event.Easter), InlineData("2027-04-04T23:00", Event.Easter),
        InlineData("2027-04-05", Event.None)]
    [InlineData("2030-06-15", Event.Summer), InlineData("2030-08-31T23:59", Event.Summer), InlineData("2030-09-01", Event.None)]
    [InlineData("2026-10-15", Event.Halloween), InlineData("2026-11-04", Event.None)]
    [InlineData("2026-12-10", Event.WinterHolidays), InlineData("2027-01-10T20:00", Event.WinterHolidays),
        InlineData("2027-01-11", Event.None)]
    public void A_feast_is_on(string day, Event feast)
    {
        Begin(day);
        Assert.Equal(feast, EventsDataProvider.GetCurrentEvent());
        Assert.NotNull(EventsDataProvider.Data!.GetNearestEventData());
    }

    [Theory, InlineData(2024, "03-31"), InlineData(2025, "04-20"), InlineData(2038, "04-25"), InlineData(2285, "03-22"),
        InlineData(2049, "04-18")]
    public void Easter_is_a_Sunday_of_spring(int year, string day) =>
        Assert.Equal(DateTime.Parse($"{year}-{day}"), YearlyDates.EasterSunday(year));

    [Fact]
    public void Whole_dates_and_broken_ones_stay_as_they_are()
    {
        var config = new JsonObject
        {
            ["summer_from"] = "2027-07-01", ["summer_to"] = "2027-07-02", ["easter_from"] = "",
            ["easter_to"] = "soon", ["x_from"] = 5
        };
        var before = config.ToJsonString();
        YearlyDates.Resolve(config, new(2027, 1, 1));
        Assert.Equal(before, config.ToJsonString());
    }

    [Fact]
    public void Of_two_feasts_the_first_counts_and_both_bounds_belong_to_it()
    {
        _ = new HeadlessHost();
        WallClock.GoTo(new(2027, 5, 1));
        var now = WallClock.Now;
        var data = new EventsData(
            [new(Event.Easter, now, now), new(Event.Summer, now.AddDays(-3), now.AddDays(3)),
            new(Event.Halloween, now.AddDays(2), default(DateTime))]);
        Assert.Equal(Event.Easter, data.GetCurrentEvent());
        Assert.Equal(Event.Halloween, data.GetNearestEventData()?.Event);
    }

    [Fact]
    public void A_feast_hangs_up_its_walls_and_takes_down_only_those()
    {
        Begin("2027-10-31");
        Assert.Equal((336, 350, 3), (Wall(Item.Reception_Background), Wall(Item.Sauna_Background), Preferences.GetInt("PrevEvent")));
        SaveManager.SetCustomizationSettings(Item.Barber_Background, 2);
        var handler = new EventSwitchHandler();
        handler.Handle(Event.Halloween);
        Assert.Equal(2, Wall(Item.Barber_Background));
        handler.Handle(Event.Summer);
        Assert.Equal((40, 41, 2), (Wall(Item.Reception_Background), Wall(Item.Barber_Background), Preferences.GetInt("PrevEvent")));
        SaveManager.SetCustomizationSettings(Item.Barber_Background, 2);
        handler.Handle(Event.None);
        handler.Handle(Event.Easter);
        Assert.Equal(6, Wall(Item.Barber_Background));
        handler.Handle(Event.None);
        Assert.Equal((-1, 2, 0), (Wall(Item.Reception_Background), Wall(Item.Barber_Background), Preferences.GetInt("PrevEvent")));
    }

    /// <summary>The player's data are copied at each moment at which the game may be cut off, and it goes on from each copy.</summary>
    [Fact]
    public void A_feast_that_is_cut_off_as_it_begins_or_ends_costs_no_wall()
    {
        using var data = new FreshData();
        _ = new HeadlessHost();
        SaveManager.SetCustomizationSettings(Item.Barber_Background, 2);
        SafeFile.Finish();
        var moments = new List<string>();
        SafeFile.BetweenSteps = () =>
        {
            var moment = Directory.CreateDirectory(Path.Join(data.Folder, $"moment {moments.Count}")).FullName;
            foreach (var file in Directory.GetFiles(data.Folder)) File.Copy(file, Path.Join(moment, Path.GetFileName(file)));
            lock (moments) moments.Add(moment);
        };
        foreach (var feast in (Event[])[Event.Halloween, Event.None])
        {
            new EventSwitchHandler().Handle(feast);
            SafeFile.Finish();
            Preferences.Save();
        }
        SafeFile.BetweenSteps = null;
        Assert.True(moments.Count >= 8);
        foreach (var moment in moments)
        {
            FreshData.Use(moment);
            _ = new HeadlessHost();
            new EventSwitchHandler().Handle(Event.Halloween);
            new EventSwitchHandler().Handle(Event.None);
            Assert.Equal((2, -1), (Wall(Item.Barber_Background), Wall(Item.Reception_Background)));
        }
        FreshData.Use(data.Folder);
    }

    [Fact, ExpectError("RemoteConfig instance not found!")]
    public void A_calendar_that_was_not_there_can_be_asked_again()
    {
        _ = new HeadlessHost(day: new(2027, 10, 31));
        EventsDataProvider.Initialize();
        Assert.False(EventsDataProvider.IsLoaded);
        Walks.Player.FinishStartUp();
        Assert.Equal(Event.Halloween, EventsDataProvider.GetCurrentEvent());
    }

    static int Wall(Item item) => SaveManager.GetCustomizationSettings(item, -1);

    static void Begin(string day)
    {
        _ = new HeadlessHost(day: DateTime.Parse(day));
        Walks.Player.FinishStartUp();
    }
}
