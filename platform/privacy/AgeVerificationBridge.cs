namespace Platform;

/// <summary>What a phone's store knows of the player. A desktop knows the region of its system, and takes the player for an adult.</summary>
public static class AgeVerificationBridge
{
    public static readonly Answer<string> Country = new("billing_country", "the player's country, such as BR; the system's region", Region);

    public static readonly Answer<int> Eligibility = new("age_eligibility", "1 may be asked, 2 may not, 3 unavailable, 4 error; 1", () => 1);

    public static readonly Answer<int> Status = new("age_status", "1 shared, 2 unknown, 3 declined, 4 error, 5 time-out, 6 unavailable; 1", () => 1);

    public static readonly Answer<int> Youngest = new("age_from", "the lower bound of the player's age, or -1; 18", () => 18);

    public static readonly Answer<int> Oldest = new("age_to", "the upper bound of the player's age, or -1; -1", () => -1);

    public static readonly Answer<int> Source = new("age_source", "how the age is known, 0 to 7; 6, declared", () => 6);

    public static readonly Answer<int> ErrorCode = new("age_error", "the error that comes with an answer about the age; 0", () => 0);

    public static readonly Answer<double> Delay = new("age_delay", "seconds until country or age are told, or Infinity; 0", () => 0);

    /// <summary>Finds the country now, so that asking for it is quick.</summary>
    public static void Prewarm() => _ = Country.Value;

    /// <param name="onResult">Gets the country and the store's response code.</param>
    public static void GetBillingCountry(Action<string?, int> onResult)
    {
        var country = Country.Value;
        LateAnswer.Call(Delay.Value, () => onResult(country, 0));
    }

    /// <param name="onResult">Gets the status and an error code.</param>
    public static void ProbeEligibility(Action<int, int> onResult)
    {
        var (status, error) = (Eligibility.Value, ErrorCode.Value);
        LateAnswer.Call(Delay.Value, () => onResult(status, error));
    }

    public static void RequestAgeSignals(Action<AgeSignals> onResult)
    {
        const int Shared = 1;
        var signals = Status.Value == Shared
            ? new AgeSignals(Shared, Source.Value, Youngest.Value, Oldest.Value, ErrorCode.Value)
            : new AgeSignals(Status.Value, 0, -1, -1, ErrorCode.Value);
        LateAnswer.Call(Delay.Value, () => onResult(signals));
    }

    static string Region() => SystemLocale.Name.Value.Split('-').Skip(1).FirstOrDefault(static part => part.Length == 2) ?? "";
}
