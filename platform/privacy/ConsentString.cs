namespace Platform;

/// <summary>A player's consent as advertisers write it (TCF version 2): each letter holds six bits, the highest first.</summary>
public static class ConsentString
{
    const string Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_";
    const string NoConsent = "CQNlwwAQNlwwAACABAENBkFgAAAAAAAAAAYgAAAAAAAA.IAAA.YAAAAAAAAAAA";
    const int BitsPerLetter = 6;
    const int ShortestCore = 44;
    const int Version = 2;
    const int CreatedAt = 6;
    const int UpdatedAt = 42;
    const int TimeBits = 36;
    const int PurposesAt = 152;
    const int Purposes = 24;

    /// <summary>The purposes, from 1, that the player has consented to.</summary>
    /// <exception cref="FormatException">It is no consent string of this version.</exception>
    public static IReadOnlyList<int> PurposeConsents(string? text)
    {
        var core = (text ?? "").Split('.')[0].Select(static letter => Alphabet.IndexOf(letter)).ToArray();
        if (core.Length < ShortestCore) throw new FormatException("The consent string is too short.");
        if (core.Contains(-1)) throw new FormatException("The consent string has a foreign letter.");
        if (core[0] != Version) throw new FormatException($"The consent string has version {core[0]}, not {Version}.");
        return [.. Enumerable.Range(1, Purposes).Where(purpose => IsSet(PurposesAt + purpose - 1))];

        bool IsSet(int bit) => (core[bit / BitsPerLetter] & Mask(bit)) != 0;
    }

    /// <param name="now">Only its day is written, since the exact time would tell players apart.</param>
    public static string Write(IEnumerable<int> purposes, DateTime now)
    {
        var letters = NoConsent.ToCharArray();
        var tenthsOfSeconds = (long)(now.Date - DateTime.UnixEpoch).TotalSeconds * 10;
        Put(CreatedAt, TimeBits, tenthsOfSeconds);
        Put(UpdatedAt, TimeBits, tenthsOfSeconds);
        foreach (var purpose in purposes) Put(PurposesAt + purpose - 1, 1, 1);
        return new(letters);

        void Put(int start, int length, long value)
        {
            for (var bit = start + length - 1; bit >= start; bit--, value >>= 1)
            {
                var others = Alphabet.IndexOf(letters[bit / BitsPerLetter]) & ~Mask(bit);
                letters[bit / BitsPerLetter] = Alphabet[(value & 1) == 1 ? others | Mask(bit) : others];
            }
        }
    }

    static int Mask(int bit) => 1 << (BitsPerLetter - 1 - (bit % BitsPerLetter));
}
