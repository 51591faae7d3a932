using Tests.Engine.Storage;

namespace Tests.Engine.Hosts;

public class DriverTrialTests
{
    [Fact]
    public void A_driver_that_has_ended_the_program_rests_for_some_days()
    {
        using var data = new FreshData();
        Assert.True(DriverTrial.Begin());
        DriverTrial.Pass();
        Assert.True(DriverTrial.Begin());
        for (var start = 1; start <= 2; start++)
        {
            Assert.False(DriverTrial.Begin());
            DriverTrial.Pass();
        }
        File.SetLastWriteTimeUtc(Directory.GetFiles(data.Folder).Single(), DateTime.UtcNow.AddDays(-8));
        Assert.True(DriverTrial.Begin());
    }
}
